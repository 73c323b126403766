/** Takes one fix of the phone at a time, and saves it as the place of a device's sides. */

import { phone } from '../../Native/phone';
import { listenFor } from '../../Utils/BackgroundTimer';
import { eventOf } from '../../Utils/events';
import { logDebug, logDebugError } from '../../Utils/log';
import type { NkDevice } from '../ConnectedDevice/NkDevice';
import { FIX_TIMEOUT_MS, getLocationOneShot } from './getLocationOneShot';
import { isValidCoordinate, type LocatorPosition } from './LocatorPosition';
import { ProductLocatorData } from './ProductLocatorData';

/** The locator's own copy of one connection: it still needs it when the device has gone. */
export interface Snapshot {
  device: NkDevice;
  name: string;
  primaryBud: 'L' | 'R';
  isSecondaryConnected: boolean;
  /** The loss of the device has been handled: where the phone is from now on says nothing about it. */
  isCleared: boolean;
}

interface Sides {
  right: boolean;
  left: boolean;
}

const gettingLocation = eventOf<boolean>('ProductLocator.gettingLocation');
const LONGEST_WAIT_MS = FIX_TIMEOUT_MS + 500;

const log = (text: string) => logDebug(`ProductLocator: ${text}`);

let isInProgress = false;

function setInProgress(value: boolean): void {
  isInProgress = value;
  gettingLocation.emit(value);
}

async function saveLocation(
  { device: { deviceId, modelType }, name }: Snapshot,
  { right, left }: Sides,
  position: LocatorPosition,
): Promise<void> {
  const now = phone().timers.now();
  await ProductLocatorData.save({
    deviceId,
    modelType,
    name,
    ...(right && { rightPosition: position, rightTimestamp: now }),
    ...(left && { leftPosition: position, leftTimestamp: now }),
  });
  log(`saveLocation R=${right} L=${left} ${JSON.stringify(ProductLocatorData.get(deviceId))}`);
}

/** Never fails. A request during a running fix is dropped. */
export async function fixLocation(snapshot: Snapshot, alsoOtherSide: boolean): Promise<void> {
  if (isInProgress) {
    log('getAndSaveLocation is already in progress');
    return;
  }
  // Chosen now: the buds may swap their roles until the position is known.
  const isRight = snapshot.primaryBud === 'R';
  const sides = { right: isRight || alsoOtherSide, left: !isRight || alsoOtherSide };
  setInProgress(true);
  try {
    const position = await getLocationOneShot();
    if (!isValidCoordinate(position)) log(`invalid location ${JSON.stringify(position)}`);
    else if (!snapshot.isCleared) await saveLocation(snapshot, sides, position);
  } catch (error) {
    logDebugError(error);
    log('Failed to get location');
  } finally {
    setInProgress(false);
    log('getAndSaveLocation end');
  }
}

/** Completes in any case: at once without a running fix, else with its end. */
export async function waitForGettingLocation(): Promise<void> {
  if (!isInProgress) return;
  log('waitForGettingLocation');
  await listenFor<void>(
    (end) => gettingLocation.subscribe((isGetting) => isGetting || end()),
    LONGEST_WAIT_MS,
    () => log('waitForGettingLocation timeout'),
  );
}
