import { ConnectionManagerFunc } from '../../../Logics/ConnectionManager/ConnectionManagerFunc';
import { EqFunc } from '../../../Logics/DeviceSettings/Equalizer/EqFunc';
import { EqUtils } from '../../../Logics/DeviceSettings/Equalizer/EqUtils';
import { sleep_promise } from '../../../Utils/BackgroundTimer';
import { useEqIsEnabled } from '../../accessors/useEq';
import { useShowLoading } from './useShowLoading';

const RECONNECT_MS = 2000;
const { needReconnect } = EqUtils;

async function switchEqualizer(on: boolean): Promise<void> {
  if (!needReconnect()) return EqFunc.mutateIsEnabled(on);
  // The audio link is about to drop, which must not count as the loss of the device.
  ConnectionManagerFunc.pause();
  try {
    await EqFunc.mutateIsEnabled(on);
    await sleep_promise(RECONNECT_MS);
  } finally {
    ConnectionManagerFunc.resume();
  }
}

/** The main switch of the second equalizer generation. */
export function useEqV2State() {
  const isEnabled = useEqIsEnabled();
  const { needShowLoading: isChanging, doFuncWithLoading } = useShowLoading({
    condition: needReconnect,
    extraLoadingTime: RECONNECT_MS,
  });
  const switchTo = (on: boolean) => async () => {
    await doFuncWithLoading(() => switchEqualizer(on));
  };
  return { isEnabled, enable: switchTo(true), disable: switchTo(false), needReconnect, isChanging };
}
