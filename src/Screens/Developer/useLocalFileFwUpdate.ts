import { useEffect, useState } from 'react';
import { updateFromFile } from '../../FwUpdate/updateFromFile';
import { documentPath, removeFileIfExist } from '../../Logics/AppService/fileUtils';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import type { PickedDocument } from '../../Native/facilities/Files';
import { phone } from '../../Native/phone';
import { logDebug, logDebugError } from '../../Utils/log';
import { useIsMounted } from '../Base/useIsMounted';

const updateFile = () => documentPath('update.bin');
const remove = (uri: string) => removeFileIfExist(uri).catch(logDebugError);

/** A pick or an update has the file to itself, also when its screen closes and another opens. */
let isFileInUse = false;

async function withFile(work: () => Promise<void>): Promise<void> {
  if (isFileInUse) return;
  isFileInUse = true;
  try {
    await work();
  } finally {
    isFileInUse = false;
  }
}

async function pick(): Promise<PickedDocument | null> {
  try {
    const picked = await phone().pickDocument();
    if (!picked) logDebug('cancel to pick');
    return picked;
  } catch (error) {
    logDebug(`Failed to pick and copy ${error}`);
    return null;
  }
}

export function useLocalFileFwUpdate() {
  const [name, setName] = useState<string>();
  const isMounted = useIsMounted();
  useEffect(() => () => void withFile(() => remove(updateFile())), []);

  const forget = async () => {
    await remove(updateFile());
    setName(undefined);
  };

  const keep = async (picked: PickedDocument) => {
    try {
      await phone().files.move(picked.uri, updateFile());
      setName(picked.name);
    } catch (error) {
      logDebugError(error);
      await remove(picked.uri);
      await forget();
    }
  };

  const selectFile = () =>
    withFile(async () => {
      const picked = await pick();
      if (picked) await keep(picked);
      // A lost link closes the screen under the picker.
      if (!isMounted()) await forget();
    });

  const startFwUpdate = () =>
    withFile(async () => {
      const device = getConnectedDevice();
      if (!device) return;
      await updateFromFile(device, updateFile()).catch(logDebugError);
      await forget();
    });

  return {
    selectFile,
    selectedFile: name ?? 'ファイル未選択',
    canStartFwUpdate: name !== undefined,
    startFwUpdate,
  };
}
