/** What the buttons and switches of a source's row set going, with their questions and alerts. */

import { messages } from '../../../Localization/messages';
import { showErrorPopup } from '../../../Logics/Alerts/Alerts';
import { logAnalyticsEvent } from '../../../Logics/Analytics/logAnalyticsEvent';
import { getConnectedDevice, isHeld } from '../../../Logics/ConnectedDevice/ConnectedDevice';
import { ConnectionManagerFunc } from '../../../Logics/ConnectionManager/ConnectionManagerFunc';
import { BudsInfoFunc } from '../../../Logics/DeviceSettings/BudsInfo/BudsInfoFunc';
import type { MultipointDevice } from '../../../Logics/DeviceSettings/Multipoint/MultipointDevice';
import { logDebugError } from '../../../Utils/log';
import { isIOS } from '../../../Utils/Platform';
import {
  confirmDeletion,
  confirmLeavingThisPhone,
  showCannotConnect,
  showConnectionError,
  showConnectionFailure,
} from './multipointAlerts';
import type { MultipointUseCase } from './useMultipointUseCase';

function reportProfile(type: 'A2DP' | 'HFP', isOn: boolean): void {
  const device = getConnectedDevice()?.modelInfo.modelName;
  logAnalyticsEvent('SetProfileOfConnectedDevice', {
    device,
    type,
    settingValue: isOn ? 'on' : 'off',
  });
}

/** Some models take a source off both buds or off none. */
function hasNeededBuds(): boolean {
  const needsBoth =
    getConnectedDevice()?.modelInfo.supportFeatures.disableRemovePairedDeviceOnSingleBud;
  if (!needsBoth || BudsInfoFunc.getRefIsSecondaryConnected()) return true;
  showErrorPopup(messages.ME_091);
  return false;
}

export function sourceFlows(multipoint: MultipointUseCase) {
  /** Nothing when it cannot be told. */
  async function isThisPhone({ address }: MultipointDevice): Promise<boolean | undefined> {
    if (multipoint.isAppDevice(address) === undefined) await multipoint.regetApBdAddressIos();
    return multipoint.isAppDevice(address);
  }

  /**
   * Ends a link that may be this phone's own. An iPhone's link for commands would outlive it, with a
   * device that plays for somebody else.
   */
  async function endLink(
    source: MultipointDevice,
    confirm: (isOwn: boolean) => Promise<boolean | undefined>,
    end: (source: MultipointDevice) => Promise<void>,
  ): Promise<void> {
    const device = getConnectedDevice();
    const isOwn = await isThisPhone(source);
    // The question may stay open while another device connects, which knows this source as well.
    if (!device || !(await confirm(isOwn === true)) || !isHeld(device)) return;
    await end(source);
    if (isIOS() && isOwn !== false && isHeld(device)) await ConnectionManagerFunc.disconnect();
  }

  const ifOwnAsk = async (isOwn: boolean) => !isOwn || confirmLeavingThisPhone();

  return {
    connect(source: MultipointDevice): void {
      if (!multipoint.isEnabled) return;
      if (multipoint.canConnect) multipoint.connect(source).catch(showConnectionFailure);
      else showCannotConnect();
    },

    disconnect(source: MultipointDevice): void {
      endLink(source, ifOwnAsk, multipoint.disconnect).catch(logDebugError);
    },

    switchA2dp(source: MultipointDevice, isOn: boolean): void {
      if (isOn) multipoint.connectA2dp(source).catch(showConnectionError);
      else endLink(source, ifOwnAsk, multipoint.disconnectA2dp).catch(logDebugError);
      reportProfile('A2DP', isOn);
    },

    switchHfp(source: MultipointDevice, isOn: boolean): void {
      if (isOn) multipoint.connectHfp(source).catch(showConnectionError);
      else multipoint.disconnectHfp(source).catch(logDebugError);
      reportProfile('HFP', isOn);
    },

    remove(source: MultipointDevice): void {
      if (!hasNeededBuds()) return;
      // A bud may be put away while the question is open.
      const confirm = async (isOwn: boolean) =>
        (await confirmDeletion(source, isOwn)) && hasNeededBuds();
      endLink(source, confirm, multipoint.unpair).catch(logDebugError);
    },
  };
}
