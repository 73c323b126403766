import { useEffect } from 'react';
import { View } from 'react-native';
import { NoticeWithLink } from '../../../Components/notices';
import { Text } from '../../../Components/Text';
import { CautionAlertIconSvg, CodecSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { StreamingCodecUtils } from '../../../Logics/DeviceSettings/StreamingCodec/StreamingCodecUtils';
import { navigateToDeviceFaqWithQuery } from '../../../Logics/SupportContents/deviceSupport';
import { noteGrey } from '../../../Logics/Theme/colors';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';
import type { DeviceModelInfo } from '../../../Models/DeviceModelInfo';

const Caution = () => <CautionAlertIconSvg color={noteGrey} />;

/** The codec that the music arrives in. */
export const StreamingCodecView = ({ codec, needAlert }: { codec: number; needAlert: boolean }) => (
  <View style={styles.current}>
    <CodecSvg color={getColor('$textSecondary')} />
    <Text style={[styles.currentText, styles.fill]}>{messages.ME_031_02_01}</Text>
    <Text style={[styles.currentText, styles.codec]}>{StreamingCodecUtils.toString(codec)}</Text>
    {needAlert && <Caution />}
  </View>
);

export const SampleRateAlert = ({ onDisableEq }: { onDisableEq: () => void }) => (
  <NoticeWithLink
    icon={<Caution />}
    text={messages.ME_134}
    link={messages.ME_131_01}
    onPress={onDisableEq}
  />
);

/** The phone streams SBC although something better is set. */
export function SbcConnectedAlert({ modelInfo }: { modelInfo: DeviceModelInfo }) {
  const device = modelInfo.modelName;
  useEffect(() => logAnalyticsEvent('ShowSbcCodecAlert', { device }));
  const openFaq = () => {
    logAnalyticsEvent('TapSbcCodecAlert', { device });
    navigateToDeviceFaqWithQuery(modelInfo, messages.ME_EX_001);
  };
  return <NoticeWithLink text={messages.ME_031_08} link={messages.FU_UT_03} onPress={openFaq} />;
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
});
