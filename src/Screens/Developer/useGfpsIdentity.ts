import { useCallback, useEffect, useState } from 'react';
import { showSettingErrorPopup } from '../../Logics/Alerts/Alerts';
import type { NkDevice } from '../../Logics/ConnectedDevice/NkDevice';
import { writeGfpsRow } from '../../Logics/ConnectionManager/SettingsSync/fastPairRepair';
import { GfpsModelIdFunc } from '../../Logics/DeviceSettings/GfpsModelId/GfpsModelIdFunc';
import type { GfpsRow } from '../../Models/gfpsKeyData';
import { numArrayToHexStringArray } from '../../Utils/Converters';
import { logDebugError, logDebugYellowBox } from '../../Utils/log';
import { useNavigation } from '../../Utils/navigation';

/** Outlives the screen, as the writes do: two at once would mix their identities in the device. */
let isWriting = false;

/** The Fast Pair identity as the device reports it. The private key is never read back. */
export function useGfpsIdentity(device: NkDevice) {
  const navigation = useNavigation();
  const [modelId, setModelId] = useState(GfpsModelIdFunc.getRefGfpsModelId);
  const [publicKey, setPublicKey] = useState('000000');
  /** A write has failed, so that model id and keys may belong to different colours. */
  const [isMixed, setMixed] = useState(false);

  const { transport } = device;
  const getKeys = useCallback(async () => {
    const key = await transport.getGfpsPublicKey?.();
    if (key) setPublicKey(numArrayToHexStringArray(key).join(','));
  }, [transport]);
  useEffect(() => {
    setModelId(GfpsModelIdFunc.getRefGfpsModelId());
    getKeys().catch(logDebugError);
  }, [getKeys]);

  const readBack = async () => {
    await GfpsModelIdFunc.query();
    setModelId(GfpsModelIdFunc.getRefGfpsModelId());
    await getKeys();
  };

  /** True when the identity was written and read back, and the user is still here to be told. */
  const setGfpsColor = async (row: GfpsRow): Promise<boolean> => {
    if (isWriting) return false;
    isWriting = true;
    const isWritten = await succeeds(writeGfpsRow(device, row), logDebugYellowBox);
    if (!isWritten) setMixed(true);
    const isRead = await succeeds(readBack(), logDebugError);
    if (isWritten) setMixed(false);
    isWriting = false;
    if (!navigation.isFocused()) return false;
    if (!isWritten) showSettingErrorPopup();
    return isWritten && isRead;
  };

  return { modelId, publicKey, isMixed, setGfpsColor };
}

const succeeds = (work: Promise<void>, log: (error: unknown) => void): Promise<boolean> =>
  work.then(
    () => true,
    (error: unknown) => {
      log(error);
      return false;
    },
  );
