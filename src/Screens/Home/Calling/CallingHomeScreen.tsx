import { useEffect } from 'react';
import { Image, View } from 'react-native';
import { ScrollPage } from '../../../Components/ScrollPage';
import { Text } from '../../../Components/Text';
import { CallSvg, CodecSvg } from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { getConnectedDevice } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../../Logics/ConnectedDevice/NkDevice';
import { AmbienceControlUtils } from '../../../Logics/DeviceSettings/AmbienceControl/AmbienceControlUtils';
import { BatteryInfoUtils } from '../../../Logics/DeviceSettings/BatteryInfo/BatteryInfoUtils';
import { DeviceColor } from '../../../Logics/DeviceSettings/DeviceColor/DeviceColor';
import { HfpCodecFunc } from '../../../Logics/DeviceSettings/HfpCodec/HfpCodecFunc';
import { HfpCodecUtils } from '../../../Logics/DeviceSettings/HfpCodec/HfpCodecUtils';
import { SidetoneUtils } from '../../../Logics/DeviceSettings/Sidetone/SidetoneUtils';
import { imageSource } from '../../../Logics/DeviceUtils/imageSource';
import { openManual } from '../../../Logics/SupportContents/deviceSupport';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { getColor } from '../../../Logics/Theme/Theme';
import { phone } from '../../../Native/phone';
import { logDebugError } from '../../../Utils/log';
import { navigate } from '../../../Utils/navigation';
import { isAndroid } from '../../../Utils/Platform';
import { useAmbienceMode } from '../../accessors/useAmbienceControl';
import { useDeviceName } from '../../accessors/useDeviceName';
import { useHfpCodec } from '../../accessors/useHfpCodec';
import { useQuickHearThroughIsOn } from '../../accessors/useQuickHearThrough';
import { useSidetone } from '../../accessors/useSidetone';
import { useTalkThroughIsOn } from '../../accessors/useTalkThrough';
import { Page } from '../../Base/Page';
import { useHeaderBack } from '../../Base/useHeaderBack';
import { useScreenBase } from '../../Base/useScreenBase';
import { CustomizeListCell } from '../../Customize/CustomizeListCell';
import { useBatteryInfo } from '../batteryLevels';
import { useBatteryInfoQuery } from '../useDeviceInfoQueries';
import { BatterySvgTextColumn } from './BatterySvgTextColumn';

/** Until the link of the call has settled on its codec. */
const CODEC_MS = 1500;

function HfpCodecIcon() {
  const codec = useHfpCodec();
  return (
    <View accessible style={styles.centred}>
      <CodecSvg color={getColor('$textSecondary')} iconSize={45} />
      <Text style={styles.codec}>Codec: {HfpCodecUtils.toString(codec)}</Text>
    </View>
  );
}

function CallStatus({ device }: { device: NkDevice }) {
  const { rchLevel, lchLevel } = useBatteryInfo();
  return (
    <>
      <View style={styles.half}>
        <Image
          source={imageSource(device.modelInfo, DeviceColor.getColorId(device.deviceId))}
          resizeMode="contain"
          style={styles.picture}
        />
        <Text style={styles.caption}>{messages.OP_47}</Text>
      </View>
      <View style={styles.half}>
        <BatterySvgTextColumn
          showSlave={BatteryInfoUtils.isShowSlaveBatteryInfo(device)}
          rchBatteryPercent={rchLevel}
          lchBatteryPercent={lchLevel}
        />
        {isAndroid() && <HfpCodecIcon />}
      </View>
    </>
  );
}

function CallSettings({ device }: { device: NkDevice }) {
  const mode = useAmbienceMode();
  const isTalkThrough = useTalkThroughIsOn();
  const isQuickHearThrough = useQuickHearThroughIsOn();
  const sidetone = useSidetone();
  const { modelInfo } = device;
  const noIcon = <View style={styles.noIcon} />;
  return (
    <>
      {AmbienceControlUtils.canSetAmbienceMode(device) && (
        <CustomizeListCell
          title={messages.FU_CU_03}
          image={AmbienceControlUtils.currentModeToImage()}
          value={AmbienceControlUtils.modeToString(mode)}
          isDisable={isTalkThrough || isQuickHearThrough}
          onPress={() => navigate('AmbienceControl')}
        />
      )}
      {SidetoneUtils.isSupport(device) && (
        <CustomizeListCell
          title={messages.OP_33}
          image={<CallSvg color={getColor('$textSecondary')} />}
          value={SidetoneUtils.toString(sidetone.state)}
          onPress={() => navigate('Sidetone')}
        />
      )}
      <CustomizeListCell
        title={messages.FU_UT_03}
        image={noIcon}
        onPress={() => navigate('FAQStep2', { title: modelInfo.modelName, modelInfo, popNum: 1 })}
      />
      <CustomizeListCell
        title={messages.FU_UT_04}
        image={noIcon}
        onPress={() => openManual(modelInfo)}
      />
    </>
  );
}

/** The home during a call. Only the end of the call leads away from it. */
export function CallingHomeScreen() {
  useScreenBase({ backButtonOption: { action: 'NONE' } });
  useBatteryInfoQuery();
  useHeaderBack(undefined);
  useEffect(() => {
    phone().timers.setTimeout(() => HfpCodecFunc.query().catch(logDebugError), CODEC_MS);
  }, []);
  const device = getConnectedDevice();

  return (
    <Page title={useDeviceName()}>
      <ScrollPage>
        <View style={styles.band}>{device && <CallStatus device={device} />}</View>
        <View style={styles.divider} />
        {device && <CallSettings device={device} />}
      </ScrollPage>
    </Page>
  );
}

const styles = EStyleSheetWrapper.create({
  band: { flexDirection: 'row', height: 200, paddingHorizontal: 16 },
  half: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 8 },
  picture: { width: '100%', height: 130 },
  caption: { textAlign: 'center', color: '$textPrimary' },
  centred: { alignItems: 'center' },
  codec: { fontSize: 12, textAlign: 'center', color: '$textPrimary' },
  divider: { height: 16, backgroundColor: '$headerColor' },
  noIcon: { width: 44 },
});
