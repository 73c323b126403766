import { useState } from 'react';
import { ScrollView } from 'react-native';
import { PageButton } from '../../Components/Buttons/PageButton';
import { PageFoot } from '../../Components/PageFoot';
import { OptionList } from '../../Components/settingRows';
import { Text } from '../../Components/Text';
import { inLanguage, type VpInfo } from '../../FwUpdate/VpUpdate/fetchVpInfo';
import { VP_UPDATE_MINUTES } from '../../FwUpdate/VpUpdate/startVpUpdate';
import { withName } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { useVpId } from '../accessors/useVpId';
import { Page } from '../Base/Page';
import { useScreenBase } from '../Base/useScreenBase';
import { useScreenParams } from '../Base/useScreenParams';
import { useVpUpdate } from './useVpUpdate';

const FIRST_CHOICE = 1;

const optionOf = ({ id }: VpInfo) => Number.parseInt(id.charAt(2), 16);

/** The kinds of voice guidance in one language. */
export function VpUpdateScreen() {
  useScreenBase();

  const { vpList } = useScreenParams('VpUpdate');
  const { startVpUpdate } = useVpUpdate();
  const vpId = useVpId();
  const current = vpList.find(({ id }) => id === vpId);
  const [option, setOption] = useState(current ? optionOf(current) : FIRST_CHOICE);
  const chosen = vpList.find((entry) => optionOf(entry) === option);

  return (
    <Page title={messages.FU_CU_26}>
      <ScrollView>
        <Text role="heading" style={styles.title}>
          {vpList[0] && inLanguage(vpList[0].localizedName)}
        </Text>
        <Text style={styles.request}>{messages.ME_199}</Text>
        <OptionList
          options={vpList.map((entry) => ({
            id: optionOf(entry),
            title: inLanguage(entry.typeName),
            note: inLanguage(entry.description),
          }))}
          chosen={option}
          onChoose={setOption}
        />
      </ScrollView>
      <Text style={styles.caution}>{withName(messages.ME_FW_48, VP_UPDATE_MINUTES, '[x]')}</Text>
      <PageFoot>
        <PageButton
          title={messages.BU_50}
          bodyStyle={styles.start}
          onPress={() => chosen && startVpUpdate(chosen.id)}
        />
      </PageFoot>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  start: { marginBottom: 24 },
  title: { marginTop: 32, fontSize: 24, textAlign: 'center', color: '$textPrimary' },
  request: {
    margin: 20,
    marginTop: 12,
    fontSize: 13,
    lineHeight: 18,
    textAlign: 'center',
    color: '$textSecondary',
  },
  caution: {
    marginHorizontal: 20,
    marginVertical: 16,
    fontSize: 12,
    lineHeight: 17,
    textAlign: 'center',
    color: '$textSecondary',
  },
});
