/** The phone's key-value text storage. A failure reaches the caller as it is. */
import { phone } from '../Native/phone';
import { LastConnectedDeviceID } from './Constants';

/** null when nothing is stored under the key. */
export const getDataWithKey = (key: string): Promise<string | null> => phone().storage.getItem(key);

/** The value comes first, then the key. */
export const setDataWithKey = (value: string, key: string): Promise<void> =>
  phone().storage.setItem(key, value);

export const removeDataFromKey = (key: string): Promise<void> => phone().storage.removeItem(key);

export const clearStorage = (): Promise<void> => phone().storage.clear();

export const removeLastConnectedDevice = () => removeDataFromKey(LastConnectedDeviceID);
