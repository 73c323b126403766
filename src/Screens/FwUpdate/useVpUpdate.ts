import { useEffect, useState } from 'react';
import { LatestFwInfo } from '../../FwUpdate/LatestFwInfo';
import { fetchVpInfo, type VpInfo } from '../../FwUpdate/VpUpdate/fetchVpInfo';
import { startVpUpdate } from '../../FwUpdate/VpUpdate/startVpUpdate';
import { messages } from '../../Localization/messages';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { logDebug, logDebugError } from '../../Utils/log';
import { goBackSafe, useNavigation } from '../../Utils/navigation';
import { showSystemAlert } from '../../Utils/systemAlert';
import { useLoadingOverlayWhile } from '../Base/useLoadingOverlay';

type VpUpdateErrorCode = 'NONE' | 'NETOWRK_ERROR' | 'NEED_FW_UPDATE';

interface Loaded {
  vpInfoList: VpInfo[];
  errorCode: VpUpdateErrorCode;
  /** What the list was fetched for. */
  source?: { device: NkDevice; latest: LatestFwInfo };
}

const nothing = (errorCode: VpUpdateErrorCode): Loaded => ({ vpInfoList: [], errorCode });

async function fetchVpList(): Promise<Loaded> {
  const device = getConnectedDevice();
  if (!device) return nothing('NONE');
  try {
    const latest = new LatestFwInfo(device);
    await latest.fetch();
    // The images are made for the latest firmware.
    if (latest.needUpdate()) {
      logDebug('fetchVpList: NEED_FW_UPDATE');
      return nothing('NEED_FW_UPDATE');
    }
    const vpInfoList = await fetchVpInfo(latest.allDownloadInfo);
    if (vpInfoList.length === 0) throw new Error('Failed to fetchVpInfo');
    return { vpInfoList, errorCode: 'NONE', source: { device, latest } };
  } catch (error) {
    logDebug(`fetchVpList: ${error}`);
    return nothing('NETOWRK_ERROR');
  }
}

/** Loads the voice prompts under the overlay. Where there are none, an alert says why and leads back. */
export function useVpUpdate() {
  const navigation = useNavigation();
  const [loaded, setLoaded] = useState<Loaded>();
  const { vpInfoList, errorCode, source } = loaded ?? nothing('NONE');
  useLoadingOverlayWhile(!loaded);

  useEffect(() => {
    fetchVpList().then(setLoaded, logDebugError);
  }, []);

  useEffect(() => {
    if (errorCode === 'NONE') return;
    const text =
      errorCode === 'NEED_FW_UPDATE'
        ? messages.VP_UPDATE_NEW_FW_ALERT
        : messages.VP_UPDATE_INFO_ERROR;
    const back = () => goBackSafe(navigation);
    showSystemAlert('', text, [{ text: messages.BU_23, onPress: back }], {
      cancelable: true,
      onDismiss: back,
    });
  }, [errorCode, navigation]);

  return {
    vpInfoList,
    startVpUpdate(vpId: string): void {
      const vpInfo = vpInfoList.find(({ id }) => id === vpId);
      if (source && vpInfo)
        startVpUpdate(source.device, source.latest, vpInfo).catch(logDebugError);
    },
  };
}
