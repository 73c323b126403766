import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import { Bullet } from '../../Components/Bullet';
import { LinkButton } from '../../Components/Buttons/LinkButton';
import { Text } from '../../Components/Text';
import { testId } from '../../Components/testId';
import { CheckCircleoSvg, LocationOnSvg } from '../../Icons';
import { messages } from '../../Localization/messages';
import { EStyleSheetWrapper } from '../../Logics/Theme/EStyleSheetWrapper';
import { isAndroid } from '../../Utils/Platform';
import { StepButton } from './StepButton';
import { StepPage } from './StepPage';
import { texts } from './texts';

interface BlockProps {
  icon: ReactNode;
  title: string;
  children: ReactNode;
}

const Block = ({ icon, title, children }: BlockProps) => (
  <View style={styles.block}>
    <View style={styles.head}>
      <View style={styles.icon}>{icon}</View>
      <Text style={styles.name}>{title}</Text>
    </View>
    {children}
  </View>
);

/** The store asks apps to tell this before the system's own question. */
const UsageOfLocationInfo = () => (
  <Block icon={<LocationOnSvg />} title={messages.ME_122}>
    <View>
      <Bullet textStyle={texts.body}>{messages.ME_123_01}</Bullet>
      <Bullet textStyle={texts.body}>{messages.ME_123_02}</Bullet>
    </View>
  </Block>
);

interface Props {
  onPressEnable: () => void;
  onPressLater: () => void;
}

export const ProductLocatorOffer = ({ onPressEnable, onPressLater }: Props) => (
  <StepPage testId={testId.appSetupProductLocator}>
    <ScrollView>
      <Text style={texts.title}>{messages.ME_005_02}</Text>
      <View style={styles.content}>
        <Block icon={<CheckCircleoSvg iconSize={20} />} title={messages.ME_120}>
          <Text style={texts.body}>{messages.ME_121}</Text>
        </Block>
        {isAndroid() && <UsageOfLocationInfo />}
      </View>
    </ScrollView>
    <StepButton title={messages.BU_03} onPress={onPressEnable} />
    <LinkButton isQuiet title={messages.BU_04} onPress={onPressLater} />
  </StepPage>
);

const styles = EStyleSheetWrapper.create({
  content: { paddingHorizontal: 24, gap: 32 },
  block: { gap: 16 },
  head: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  icon: { alignItems: 'center', width: 24 },
  name: { flex: 1, fontSize: 16, color: '$textPrimary' },
});
