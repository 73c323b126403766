/** Guide the user to link one bud on its own, and connect it. Each gives nothing when the user gives up. */
import { showMessageDialog } from '../../Components/Dialog/showMessageDialog';
import { joinSentences } from '../../Localization/compose';
import { messages } from '../../Localization/messages';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { DeviceNameFunc } from '../../Logics/DeviceSettings/DeviceName/DeviceNameFunc';
import { DeviceModelType } from '../../Models/ProductIds';
import { BluetoothManagerIos } from '../../Utils/BluetoothManagerIos';
import { NK_RESERVED } from '../../Utils/Constants';
import { LocalImages } from '../../Utils/LocalImages';
import { logDebug, logDebugError } from '../../Utils/log';
import { isIOS } from '../../Utils/Platform';
import { GuidePicture, negative, positive } from '../dialogs/dialogKit';
import { showConnectionErrorDialog, showLchCanceledDialog } from '../dialogs/failureDialogs';
import { texts } from '../dialogs/updateMessages';
import { disconnectAndGoFaqScreen, disconnectAndReleaseDialog, keepLit } from '../run/commonSteps';
import { versionText } from '../updateEvents';
import { showInstruction, showScanAndConnectingDialog } from './budDialogs';
import {
  type ConnectionGuide,
  showA2dpConnectionGuideDialog,
} from './DialogConnectionGuideContent';
import { type Channel, GaiaV2UpdateConnectionFunc } from './GaiaV2UpdateConnectionFunc';

const { NKP_LUN1, NKP_DAR1, NKP_QEN2 } = DeviceModelType;

const deviceName = () => DeviceNameFunc.getRefDeviceName();

/** With one bud updated and the other not, the user is told what to do before the app lets go. */
export async function leaveCanceled(dialogId: number): Promise<void> {
  keepLit(false);
  await showLchCanceledDialog(dialogId);
  await disconnectAndReleaseDialog(dialogId);
}

/** True when the user wants another try; otherwise the device has been let go. */
async function askForAnotherTry(dialogId: number, device: NkDevice): Promise<boolean> {
  const hasFaq = device.modelType !== NKP_DAR1;
  keepLit(false);
  const answer = await showMessageDialog(dialogId, {
    title: texts.MESSAGE_CONNECTION_FAIL,
    message: texts.MESSAGE_NOTE_LCH_CONNECT_ERROR,
    button: [
      positive(texts.MESSAGE_NEXT),
      ...(hasFaq ? [negative(texts.MESSAGE_FAQ)] : []),
      negative(texts.MESSAGE_CLOSE),
    ],
  });
  keepLit(answer === 0);
  if (answer === 0) return true;
  if (answer === 1 && hasFaq) await disconnectAndGoFaqScreen(dialogId, device.modelInfo);
  else await disconnectAndReleaseDialog(dialogId);
  return false;
}

/** `guide` answers whether the user went through it to its Start. */
async function guideAndConnect(
  dialogId: number,
  device: NkDevice,
  channel: Channel,
  guide: () => Promise<boolean>,
): Promise<NkDevice | undefined> {
  while (await guide()) {
    await showScanAndConnectingDialog(dialogId);
    try {
      const bud = await GaiaV2UpdateConnectionFunc.scanBudAndConnect(device, channel);
      logDebug(`${channel}ch device is connected`);
      logDebug(`${channel}ch fw version=${versionText()}`);
      return bud;
    } catch (error) {
      logDebugError(error);
    }
    if (!(await askForAnotherTry(dialogId, device))) break;
  }
  return undefined;
}

// Buds whose left one is paired anew for its update

interface LeftBudGuide {
  pictures: 'lun1' | 'dar1' | 'qen2';
  /** How the bud is put into pairing mode. */
  keyPresses: string;
  link: Omit<ConnectionGuide, 'a2dpDeviceChannel'>;
}

const leftBudGuides: Partial<Record<DeviceModelType, () => LeftBudGuide>> = {
  [NKP_LUN1]: () => ({
    pictures: 'lun1',
    keyPresses: texts.MESSAGE_L_FWUPDATE_LUN1_PAGE2,
    link: { a2dpDeviceName: 'L_NKP-LUN1', a2dpDeviceSubName: NK_RESERVED },
  }),
  [NKP_DAR1]: () => ({
    pictures: 'dar1',
    keyPresses: texts.MESSAGE_L_FWUPDATE_DAR1_PAGE2,
    link: { a2dpDeviceName: NK_RESERVED, extraMessage: `\n${texts.MESSAGE_NOTE_DAR1_LCH_PAIRING}` },
  }),
  [NKP_QEN2]: () => ({
    pictures: 'qen2',
    keyPresses: texts.MESSAGE_L_FWUPDATE_QEN2_PAGE2,
    link: { a2dpDeviceName: `L_${deviceName()}` },
  }),
};

async function showLeftBudGuide(dialogId: number, guide: LeftBudGuide): Promise<boolean> {
  const pages = [
    [1, texts.MESSAGE_L_FWUPDATE_LUN1_PAGE1_1, texts.MESSAGE_L_FWUPDATE_LUN1_PAGE1_2],
    [2, '', guide.keyPresses],
    [3, '', texts.MESSAGE_L_FWUPDATE_LUN1_PAGE3],
  ] as const;
  for (const [page, message, caption] of pages) {
    const picture = (
      <GuidePicture
        caption={caption}
        source={LocalImages[`${guide.pictures}_lch_guide_0${page}`]}
        height={200}
      />
    );
    if (!(await showInstruction(dialogId, message, picture))) return false;
  }
  const link = { ...guide.link, a2dpDeviceChannel: 'L' } as const;
  return (await showA2dpConnectionGuideDialog(dialogId, link)) === 0;
}

export async function doLchConnectionSequence(dialogId: number, device: NkDevice) {
  const guide = leftBudGuides[device.modelType];
  return guide && guideAndConnect(dialogId, device, 'L', () => showLeftBudGuide(dialogId, guide()));
}

/** What the phone's Bluetooth settings call the device: an iPhone keeps the name of their pairing. */
export async function getListedName({ deviceId }: NkDevice): Promise<string> {
  const readRoutes = () => BluetoothManagerIos.getA2dpConnectedDevices().catch(() => []);
  const routes = isIOS() ? await readRoutes() : [];
  return routes.find(({ uid }) => uid.includes(deviceId))?.name.trim() || deviceName();
}

/**
 * Brings the bud back that the update began with, whose name the left one may have replaced. False: the
 * device has been let go.
 */
export async function doRchConnectionSequence(
  dialogId: number,
  device: NkDevice,
  listedName: string,
): Promise<boolean> {
  const isGuided =
    (await showInstruction(dialogId, texts.MESSAGE_R_FWUPDATE_LUN1)) &&
    (await showA2dpConnectionGuideDialog(dialogId, {
      a2dpDeviceName: device.modelType === NKP_QEN2 ? `R_${deviceName()}` : listedName,
      a2dpDeviceChannel: 'R',
      bdAddr: device.connectionId,
    })) === 0;
  if (!isGuided) {
    await leaveCanceled(dialogId);
    return false;
  }
  await showScanAndConnectingDialog(dialogId);
  try {
    await GaiaV2UpdateConnectionFunc.connect(device);
    return true;
  } catch (error) {
    logDebugError(error);
  }
  keepLit(false);
  await showConnectionErrorDialog(dialogId);
  await disconnectAndReleaseDialog(dialogId);
  return false;
}

// DAR6: either bud links on its own when it is taken out alone

export const doDar6ConnectionSequence = (dialogId: number, device: NkDevice, channel: Channel) =>
  guideAndConnect(dialogId, device, channel, async () => {
    const instruction =
      channel === 'L'
        ? joinSentences(messages.ME_FW_14, messages.ME_FW_46_02)
        : joinSentences(messages.ME_FW_23, messages.ME_FW_46_01);
    const isGuided =
      (await showInstruction(dialogId, instruction)) &&
      (await showA2dpConnectionGuideDialog(dialogId, {
        a2dpDeviceName: `${channel}_${deviceName()}`,
        a2dpDeviceChannel: channel,
        bdAddr: device.primaryChannelAdv === channel ? device.connectionId : undefined,
      })) === 0;
    if (!isGuided && channel === 'R') await leaveCanceled(dialogId);
    return isGuided;
  });
