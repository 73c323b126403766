import { useEffect, useState } from 'react';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { DeviceColor } from '../../Logics/DeviceSettings/DeviceColor/DeviceColor';

const connectedId = () => getConnectedDevice()?.deviceId;

/** The colour id of the connected device; 0 while there is none. */
export function useConnectedDeviceColor(): number {
  const [color, setColor] = useState(() => DeviceColor.getColorId(connectedId() ?? ''));
  useEffect(
    () =>
      DeviceColor.subscribe(({ deviceId, colorId }) => {
        if (deviceId === connectedId()) setColor(colorId);
      }),
    [],
  );
  return color;
}
