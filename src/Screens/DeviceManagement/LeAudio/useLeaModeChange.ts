import { useEffect, useRef, useState } from 'react';
import { showSettingErrorPopup } from '../../../Logics/Alerts/Alerts';
import { confirmRestart } from '../../../Logics/Alerts/confirmSetting';
import { ConnectionManagerFunc } from '../../../Logics/ConnectionManager/ConnectionManagerFunc';
import { LeAudioFunc } from '../../../Logics/DeviceSettings/LeAudio/LeAudioFunc';
import { SystemControlFunc } from '../../../Logics/DeviceSettings/SystemControl/SystemControlFunc';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { logDebugError } from '../../../Utils/log';
import { useLoadingOverlay } from '../../Base/useLoadingOverlay';

const DISCONNECTION_MS = 10000;
/** Longer than the connection takes to look whether the device is still there. */
const SETTLE_MS = 2000;

function giveUp(): void {
  showSettingErrorPopup();
  ConnectionManagerFunc.resume();
}

/**
 * Writes the mode, restarts the device and guides the user to it again. The connection is paused until
 * the guide is closed, or until the screen has gone and nobody can close it any more.
 */
export function useLeaModeChange() {
  const showLoading = useLoadingOverlay();
  const [isGuideVisible, setGuideVisible] = useState(false);
  const { current: flow } = useRef({ isRunning: false, hasScreen: true, closeGuide: () => {} });

  useEffect(() => {
    flow.hasScreen = true;
    return () => {
      flow.hasScreen = false;
      flow.closeGuide();
    };
  }, [flow]);

  async function showGuide(): Promise<void> {
    if (!flow.hasScreen) return;
    setGuideVisible(true);
    await new Promise<void>((close) => {
      flow.closeGuide = close;
    });
    setGuideVisible(false);
  }

  async function restartInMode(isOn: boolean): Promise<void> {
    ConnectionManagerFunc.pause();
    try {
      await LeAudioFunc.mutateLeaMode(isOn);
    } catch {
      return giveUp();
    }
    const guide = showGuide();
    SystemControlFunc.rebootDevice().catch(giveUp);
    await guide;
    showLoading(true);
    await ConnectionManagerFunc.waitForDisconnection(DISCONNECTION_MS).catch(logDebugError);
    ConnectionManagerFunc.resume();
    await sleep_promise(SETTLE_MS);
    showLoading(false);
  }

  async function change(isOn: boolean): Promise<void> {
    if (flow.isRunning) return;
    flow.isRunning = true;
    try {
      if (await confirmRestart()) await restartInMode(isOn);
    } finally {
      flow.isRunning = false;
    }
  }

  return { change, isGuideVisible, closeGuide: () => flow.closeGuide() };
}
