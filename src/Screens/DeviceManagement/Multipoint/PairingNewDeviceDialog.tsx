import { useEffect, useRef } from 'react';
import { ActivityIndicator, Image, View } from 'react-native';
import { SelectTextButton } from '../../../Components/Buttons/SelectTextButton';
import { StyledDialog } from '../../../Components/Dialog/StyledDialog';
import { LiveText } from '../../../Components/LiveText';
import { Text } from '../../../Components/Text';
import { testId } from '../../../Components/testId';
import { useAppSize } from '../../../Components/useAppSize';
import { withName } from '../../../Localization/compose';
import { messages } from '../../../Localization/messages';
import { DeviceNameFunc } from '../../../Logics/DeviceSettings/DeviceName/DeviceNameFunc';
import type { MultipointDevice } from '../../../Logics/DeviceSettings/Multipoint/MultipointDevice';
import { hasProfile } from '../../../Logics/DeviceSettings/Multipoint/MultipointDevice';
import { imageSource } from '../../../Logics/DeviceUtils/imageSource';
import { EStyleSheetWrapper } from '../../../Logics/Theme/EStyleSheetWrapper';
import { BtProfile } from '../../../Models/DeviceSettingTypes';
import { BackgroundTimer } from '../../../Utils/BackgroundTimer';
import { useConnectedDevice } from '../../accessors/useConnectedDevice';
import { useConnectedDeviceColor } from '../../accessors/useConnectedDeviceColor';
import { A2dpProfileDescription, HfpProfileDescription } from './profiles';

const USUAL_TIMEOUT_MS = 300_000;

interface Props {
  visible: boolean;
  /** Also called when no source has come in the model's time. */
  onPressCancel: () => void;
  onPressComplete: () => void;
  inProgress: boolean;
  /** A new source has connected. */
  connected: boolean;
  pairedDeviceInfo?: MultipointDevice | undefined;
}

const Waiting = ({ inProgress }: Pick<Props, 'inProgress'>) => (
  <>
    <ActivityIndicator size="small" color="gray" />
    {!inProgress && (
      <>
        <Text style={styles.text}>{messages.ME_162_01}</Text>
        <Text style={styles.text}>
          {withName(messages.ME_162_02, DeviceNameFunc.getRefDeviceName())}
        </Text>
      </>
    )}
  </>
);

const Summary = ({ source: { name, supportedProfile } }: { source: MultipointDevice }) => (
  <>
    <LiveText style={styles.text}>{withName(messages.ME_163_01, name)}</LiveText>
    <Text style={styles.text}>{messages.ME_163_02}</Text>
    <View>
      {hasProfile(supportedProfile, BtProfile.A2DP) && <A2dpProfileDescription />}
      {hasProfile(supportedProfile, BtProfile.HFP) && <HfpProfileDescription />}
    </View>
  </>
);

/** Shown while the device waits for a new source, and then tells what that source can do. */
export function PairingNewDeviceDialog(props: Props) {
  const { visible, onPressCancel, onPressComplete, inProgress, connected, pairedDeviceInfo } =
    props;
  const model = useConnectedDevice()?.modelInfo;
  const colorId = useConnectedDeviceColor();
  const { height_body } = useAppSize();
  const timeoutMs = model?.supportFeatures.multipointPairingTimeout ?? USUAL_TIMEOUT_MS;
  const cancel = useRef(onPressCancel);
  cancel.current = onPressCancel;

  useEffect(() => {
    if (!visible || connected) return;
    const timer = BackgroundTimer.setTimeout(() => cancel.current(), timeoutMs);
    return () => BackgroundTimer.clearTimeout(timer);
  }, [visible, connected, timeoutMs]);

  return (
    <StyledDialog
      visible={visible}
      title={messages.ME_161_03}
      contents={
        <View style={styles.contents}>
          {model && (
            <Image
              source={imageSource(model, colorId)}
              resizeMode="contain"
              style={{ width: '100%', height: height_body / 5 }}
            />
          )}
          {(inProgress || !connected) && <Waiting inProgress={inProgress} />}
          {connected && pairedDeviceInfo && <Summary source={pairedDeviceInfo} />}
          {connected ? (
            <SelectTextButton
              type="positive"
              title={messages.OP_27}
              onPress={onPressComplete}
              bodyStyle={styles.button}
            />
          ) : (
            <SelectTextButton
              type="negative"
              title={messages.BU_25}
              onPress={onPressCancel}
              testId={testId.multipointManagementCancel}
              bodyStyle={styles.button}
            />
          )}
        </View>
      }
    />
  );
}

const styles = EStyleSheetWrapper.create({
  contents: { width: '100%', gap: 12 },
  text: { fontSize: 15, lineHeight: 21, textAlign: 'center', color: '$textPrimary' },
  button: { marginVertical: 8 },
});
