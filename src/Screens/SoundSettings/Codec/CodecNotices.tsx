import { useEffect } from 'react';
import { View } from 'react-native';
import { PressableOpacity } from '../../../Components/Buttons/PressableOpacity';
import { Text } from '../../../Components/Text';
import { TouchArea } from '../../../Components/TouchArea';
import { CautionAlertIconSvg, CodecSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { StreamingCodecUtils } from '../../../Logics/DeviceSettings/StreamingCodec/StreamingCodecUtils';
import { navigateToDeviceFaqWithQuery } from '../../../Logics/SupportContents/deviceSupport';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';
import type { DeviceModelInfo } from '../../../Models/DeviceModelInfo';

const Caution = () => <CautionAlertIconSvg color={getColor('$textSecondary')} size={18} />;

/** The codec that the music arrives in. */
export const StreamingCodecView = ({ codec, needAlert }: { codec: number; needAlert: boolean }) => (
  <View style={styles.current}>
    <CodecSvg color={getColor('$textSecondary')} />
    <Text style={[styles.currentText, styles.fill]}>{messages.ME_031_02_01}</Text>
    <Text style={[styles.currentText, styles.codec]}>{StreamingCodecUtils.toString(codec)}</Text>
    {needAlert && <Caution />}
  </View>
);

interface NoticeProps {
  text: string;
  link: string;
  onPress: () => void;
  isWarning?: boolean;
}

const Notice = ({ text, link, onPress, isWarning = false }: NoticeProps) => (
  <View style={styles.box}>
    <View style={styles.line}>
      {isWarning && <Caution />}
      <Text style={[styles.text, styles.fill]}>{text}</Text>
    </View>
    <PressableOpacity onPress={onPress} style={styles.link}>
      <TouchArea height={18} />
      <Text style={[styles.text, styles.underlined]}>{link}</Text>
    </PressableOpacity>
  </View>
);

export const SampleRateAlert = ({ onDisableEq }: { onDisableEq: () => void }) => (
  <Notice text={messages.ME_134} link={messages.ME_131_01} onPress={onDisableEq} isWarning />
);

/** The phone streams SBC although something better is set. */
export function SbcConnectedAlert({ modelInfo }: { modelInfo: DeviceModelInfo }) {
  const device = modelInfo.modelName;
  useEffect(() => logAnalyticsEvent('ShowSbcCodecAlert', { device }));
  const openFaq = () => {
    logAnalyticsEvent('TapSbcCodecAlert', { device });
    navigateToDeviceFaqWithQuery(modelInfo, messages.ME_EX_001);
  };
  return <Notice text={messages.ME_031_08} link={messages.FU_UT_03} onPress={openFaq} />;
}

const styles = EStyleSheetWrapper.create({
  current: {
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 4,
    paddingLeft: 4,
    paddingRight: 20,
  },
  currentText: { fontSize: 15, color: '$textPrimary' },
  codec: { fontWeight: '600' },
  fill: { flex: 1 },
  box: {
    margin: 20,
    padding: 14,
    gap: 12,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: '$surfaceSecondary',
  },
  line: { flexDirection: 'row', gap: 8 },
  text: { fontSize: 13, lineHeight: 18, color: '$textPrimary' },
  link: { alignSelf: 'flex-end' },
  underlined: { textDecorationLine: 'underline' },
});
