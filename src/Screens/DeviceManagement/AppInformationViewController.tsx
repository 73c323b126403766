import type { ReactNode } from 'react';
import { View } from 'react-native';
import { ScrollPage } from '../../Components/ScrollPage';
import { Text } from '../../Components/Text';
import { ossLicense } from '../../Content/Legal/ossLicense.generated';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { phone } from '../../Native/phone';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';

const Block = ({ heading, children }: { heading: string; children: ReactNode }) => (
  <View style={styles.block}>
    <Text role="heading" style={styles.heading}>
      {heading}
    </Text>
    {children}
  </View>
);

// A phone cannot draw one text of this height.
const sections = ossLicense.trim().split(/(?<=^-{12}$)\n\n/m);

export function AppInformationViewController() {
  useScreenBase();
  return (
    <Page title={messages.FU_UT_09}>
      <ScrollPage>
        <Block heading="Version">
          <Text style={styles.text}>{phone().appInfo.version}</Text>
        </Block>
        <Block heading="Copyright">
          <Text style={styles.text}>{messages.MISS_AppInformation_Copyright}</Text>
        </Block>
        <Block heading="License">
          <Text style={styles.text}>{messages.MISS_AppInformation_License}</Text>
          {sections.map((section) => (
            <Text key={section} style={styles.text}>
              {section}
            </Text>
          ))}
        </Block>
      </ScrollPage>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  block: { gap: 8, marginHorizontal: 20, marginVertical: 14 },
  heading: { fontSize: 15, fontWeight: 'bold', color: '$textPrimary' },
  text: { fontSize: 13, lineHeight: 18, color: '$textPrimary' },
});
