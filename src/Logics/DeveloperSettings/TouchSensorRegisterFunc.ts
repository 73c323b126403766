/** The touch-sensor chip of RTK earbuds. What its numbers mean is the firmware's matter. */
import { logDebug, logDebugError } from '../../Utils/log';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';

let onValue: ((value: number) => void) | undefined;

async function answerOf<T>(name: string, call: Promise<T> | undefined): Promise<T> {
  if (!call) throw new Error(`${name}: this method is not implemented.`);
  return call.catch((error: unknown) => {
    logDebugError(error);
    throw error;
  });
}

async function readRegisterValue(address: number): Promise<number> {
  const transport = getConnectedDevice()?.transport;
  if (!transport) return 0;
  return answerOf('getTouchSensorRegisterValue', transport.getTouchSensorRegisterValue?.(address));
}

async function writeRegisterValue(address: number, value: number): Promise<void> {
  const transport = getConnectedDevice()?.transport;
  if (!transport) return;
  const call = transport.setTouchSensorRegisterValue?.(address, value);
  await answerOf('setTouchSensorRegisterValue', call);
}

/** One measurement at a time: a second start is ignored. */
function startToMesure(callback: (value: number) => void): void {
  const transport = getConnectedDevice()?.transport;
  if (!transport || onValue) return;
  onValue = callback;
  transport.setOnTouchMeasurementValue?.((value) => {
    if (!onValue) return;
    logDebug(`onTouchMeasurementValue ${value}`);
    onValue(value);
  });
  transport.startToMeasureTouchSensorValue?.();
}

function stopToMeasure(): void {
  // Also when the device has gone, or no later measurement could start.
  onValue = undefined;
  getConnectedDevice()?.transport.stopToMeasureTouchSensorValue?.();
}

export const TouchSensorRegisterFunc = {
  readRegisterValue,
  writeRegisterValue,
  startToMesure,
  stopToMeasure,
};
