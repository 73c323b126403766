import { getDefaultStore } from 'jotai';
import type { ReactElement } from 'react';
import { AmbienceOffSvg, HearThroughSvg, NoiseCancelingSvg } from '../../../Icons/ambience';
import { messages } from '../../../Localization/messages';
import { DeviceModelType } from '../../../Models/ProductIds';
import { AmbienceMode } from '../../../Models/SoundTypes';
import { getConnectedDevice } from '../../ConnectedDevice/ConnectedDevice';
import { offers } from '../../DeviceUtils/DeviceUtils';
import { getColor } from '../../Theme/getColor';
import { AmbienceModeState } from './AmbienceControlState';

const { OFF, HEAR_THROUGH, NOISE_CANCEL, UNSPECIFIED } = AmbienceMode;

const USUAL_CHANGE_MS = 1600;

const cancelsNoise = offers((features) => features.noiseCanceling);

function modeToString(mode: number): string {
  if (mode === OFF) return messages.Ambience_Off;
  if (mode === HEAR_THROUGH) return messages.Hear_Through;
  if (mode !== NOISE_CANCEL) return '...';
  const onlyReduces = getConnectedDevice()?.modelType === DeviceModelType.NKP_MEL2;
  return onlyReduces ? messages.Noise_Reduction : messages.Noise_Canceling;
}

function currentIcon() {
  const device = getConnectedDevice();
  if (!device) return AmbienceOffSvg;
  const mode = getDefaultStore().get(AmbienceModeState);
  if (!cancelsNoise(device) || mode === HEAR_THROUGH) return HearThroughSvg;
  if (mode === NOISE_CANCEL) return NoiseCancelingSvg;
  const isUnreadOrb6 = mode === UNSPECIFIED && device.modelType === DeviceModelType.NKP_ORB6;
  return isUnreadOrb6 ? HearThroughSvg : AmbienceOffSvg;
}

function currentModeToImage(color = getColor('$textSecondary')): ReactElement {
  const Icon = currentIcon();
  return <Icon color={color} />;
}

/** In the order in which screens show them. */
function supportedModes(): AmbienceMode[] {
  const device = getConnectedDevice();
  if (!device) return [];
  return cancelsNoise(device) ? [NOISE_CANCEL, OFF, HEAR_THROUGH] : [HEAR_THROUGH, OFF];
}

export const AmbienceControlUtils = {
  canSetAmbienceMode: offers((features) => features.ambienceModeSetting),
  modeToString,
  currentModeToImage,
  supportedModes,
  /** How long the connected device takes to switch. */
  ambienceBlockingTime: (): number =>
    getConnectedDevice()?.modelInfo.supportFeatures.ambienceModeChangeTime ?? USUAL_CHANGE_MS,
};
