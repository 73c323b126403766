import { useIsFocused } from '@react-navigation/native';
import { atom, useAtomValue } from 'jotai';
import { useState } from 'react';
import { logDeviceEvent } from '../../../../Logics/Analytics/logAnalyticsEvent';
import { getConnectedDevice } from '../../../../Logics/ConnectedDevice/ConnectedDevice';
import { EqFunc } from '../../../../Logics/DeviceSettings/Equalizer/EqFunc';
import { EqUtils } from '../../../../Logics/DeviceSettings/Equalizer/EqUtils';
import { EqMode, type EqV2Entity } from '../../../../Models/Equalizer';
import { sleep_promise } from '../../../../Utils/BackgroundTimer';
import { EqCurrentParamState } from '../../../accessors/useEq';
import { useLoadingOverlayWhile } from '../../../Base/useLoadingOverlay';
import { askToEnable } from '../../../Equalizer/hooks/askToEnable';
import { useEqV2Library } from '../../../Equalizer/hooks/useEqV2Library';
import { useEqV2Mode } from '../../../Equalizer/hooks/useEqV2Mode';
import { useEqV2Params } from '../../../Equalizer/hooks/useEqV2Params';
import { useEqV2State } from '../../../Equalizer/hooks/useEqV2State';
import { EqThumbnail } from '../../../Equalizer/parts/EqThumbnail';
import { EqualizerSettingCardBase } from './EqualizerSettingCardBase';

const AFTER_SWITCH_MS = 500;

const RestingState = atom(null);

/** Rests while another screen is in front: an editor there needs each frame for its own curve. */
function CurrentThumbnail({ mode }: { mode: EqMode }) {
  const followed = useAtomValue(useIsFocused() ? EqCurrentParamState : RestingState);
  return <EqThumbnail mode={mode} param={followed ?? EqFunc.getRefCurrentParam()} />;
}

export function EqualizerV2SettingCard() {
  const { eqMode } = useEqV2Mode();
  // Guessed once: an editor that changes the curve above the home must not change the card's mode.
  const [guessedMode] = useState(() => (EqFunc.isGeqMode() ? EqMode.GEQ : EqMode.PEQ));
  const mode = eqMode ?? guessedMode;
  const { currentName = '', applyEqEntity, needShowLoading } = useEqV2Params(mode);
  const { prevEq, nextEq } = useEqV2Library(mode);
  const { isEnabled, enable, disable, needReconnect, isChanging } = useEqV2State();
  const [isSwitching, setSwitching] = useState(false);
  useLoadingOverlayWhile(isChanging || isSwitching || needShowLoading);

  function report(method: string, name: string, isOn: boolean): void {
    const device = getConnectedDevice();
    if (!device) return;
    const isPreset = EqUtils.getAppPresets(device, mode)?.some((preset) => preset.name === name);
    logDeviceEvent('SetEqV2OnHome', {
      preset: isPreset ? name : 'CustomizedEQ',
      isEnabled: isOn,
      method,
    });
  }

  async function toggleEqWithAlert(on: boolean): Promise<void> {
    if (on && !(await askToEnable())) return;
    setSwitching(true);
    try {
      await (on ? enable() : disable());
      if (!needReconnect()) await sleep_promise(AFTER_SWITCH_MS);
      report('toggle', currentName, on);
    } finally {
      setSwitching(false);
    }
  }

  const step = (neighbour: () => Promise<EqV2Entity | null>, method: string) => async () => {
    const entity = await neighbour();
    if (entity && (await applyEqEntity(entity))) report(method, entity.name, isEnabled);
  };

  return (
    <EqualizerSettingCardBase
      isEnabled={isEnabled}
      onPressOnOff={toggleEqWithAlert}
      presetIcon={<CurrentThumbnail mode={mode} />}
      presetTitle={currentName}
      onPressPrev={step(prevEq, 'prev')}
      onPressNext={step(nextEq, 'next')}
    />
  );
}
