import { useEffect, useState } from 'react';
import { getConnectedDevice } from '../../Logics/ConnectedDevice/ConnectedDevice';
import { DeviceColorUtils } from '../../Logics/DeviceSettings/ColorId/DeviceColorUtils';
import { DeviceColor } from '../../Logics/DeviceSettings/DeviceColor/DeviceColor';

/** The colour id of the connected device; 0 while there is none. */
export function useConnectedDeviceColor(): number {
  const [color, setColor] = useState(DeviceColorUtils.getConnectedDeviceColorId);
  useEffect(
    () =>
      DeviceColor.subscribe(({ deviceId, colorId }) => {
        if (deviceId === getConnectedDevice()?.deviceId) setColor(colorId);
      }),
    [],
  );
  return color;
}
