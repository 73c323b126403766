import { useEffect, useState } from 'react';
import { FwUpdateSelectButton } from '../../Components/Buttons/FwUpdateSelectButton';
import { DialogMessage } from '../../Components/Dialog/DialogContent';
import { withName } from '../../Localization/compose';
import { language } from '../../Localization/messages';
import { removePrefix } from '../../Logics/DeviceUtils/deviceNamePrefix';
import { phone } from '../../Native/phone';
import { BluetoothManagerAndroid } from '../../Utils/BluetoothManagerAndroid';
import { BluetoothManagerIos } from '../../Utils/BluetoothManagerIos';
import { NK_RESERVED } from '../../Utils/Constants';
import { logDebugError } from '../../Utils/log';
import { isIOS, openBluetoothSetting } from '../../Utils/Platform';
import { type Answer, askByContent, GoOnOrCancel } from '../dialogs/dialogKit';
import { texts } from '../dialogs/updateMessages';
import type { Channel } from './GaiaV2UpdateConnectionFunc';

const POLL_MS = 2000;
const LONG_TITLES = ['de', 'fr', 'pt', 'ru'];

export interface ConnectionGuide {
  a2dpDeviceName: string;
  a2dpDeviceSubName?: string;
  a2dpDeviceChannel: Channel;
  /** Android: goes by this address instead of the names. */
  bdAddr?: string | undefined;
  extraMessage?: string;
}

/** A left bud that is linked on its own tells so by its name. */
async function isBudLinked(channel: Channel, bdAddr: string | undefined): Promise<boolean> {
  const isWanted = (isLeft: boolean) => isLeft === (channel === 'L');
  if (isIOS()) {
    const [first] = await BluetoothManagerIos.getA2dpConnectedDevices();
    return !!first && isWanted(first.name.startsWith('L_') || first.name.startsWith(NK_RESERVED));
  }
  return (await BluetoothManagerAndroid.getA2dpConnectedDevices()).some(({ address, name }) => {
    if (bdAddr) return address === bdAddr;
    const bare = removePrefix(name, true);
    return isWanted(bare.startsWith('L_') || bare === NK_RESERVED);
  });
}

export const BluetoothSettingsButton = ({ onPress }: { onPress?: () => void }) => (
  <FwUpdateSelectButton
    type="positive"
    title={texts.MESSAGE_BT_SETTING}
    titleStyle={LONG_TITLES.includes(language) && { fontSize: 11 }}
    bodyStyle={{ marginBottom: 20 }}
    onPress={() => {
      openBluetoothSetting();
      onPress?.();
    }}
  />
);

function DialogConnectionGuideContent(props: ConnectionGuide & { onButotnPress: Answer }) {
  const { a2dpDeviceName: name, a2dpDeviceSubName: subName, a2dpDeviceChannel, bdAddr } = props;
  const [isLinked, setLinked] = useState(false);
  useEffect(() => {
    const { timers } = phone();
    const look = () => void isBudLinked(a2dpDeviceChannel, bdAddr).then(setLinked, logDebugError);
    const polling = timers.setInterval(look, POLL_MS);
    return () => timers.clearInterval(polling);
  }, [a2dpDeviceChannel, bdAddr]);

  const request = subName
    ? withName(
        withName(texts.MESSAGE_A2DP_CONNECT_2, subName, 'DEVICE_NAME2'),
        name,
        'DEVICE_NAME1',
      )
    : withName(texts.MESSAGE_A2DP_CONNECT, name, 'DEVICE_NAME');
  return (
    <>
      <DialogMessage message={request + (props.extraMessage ?? '')} />
      <BluetoothSettingsButton />
      <DialogMessage message={texts.MESSAGE_A2DP_CONNECT_DONE} />
      <GoOnOrCancel title={texts.MESSAGE_START} enabled={isLinked} onPress={props.onButotnPress} />
    </>
  );
}

/** Asks the user to link one bud in the phone's settings. Start, 0, works once the phone plays to it. */
export const showA2dpConnectionGuideDialog = (dialogId: number, guide: ConnectionGuide) =>
  askByContent(dialogId, { title: texts.MESSAGE_FW_UPDATE }, (answer) => (
    <DialogConnectionGuideContent {...guide} onButotnPress={answer} />
  ));
