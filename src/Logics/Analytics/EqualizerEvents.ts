import type { EqParameter } from '../../Models/EqParameter';
import type { EqMode } from '../../Models/Equalizer';
import { getConnectedDevice } from '../ConnectedDevice/ConnectedDevice';
import { connectedModelName, type EventParameters, logAnalyticsEvent } from './logAnalyticsEvent';
import { bandGains } from './settingEvents';

/** Nothing without a device: the name counts as a preset's only among those of its model. */
function equalizerParameters(
  name: string,
  { freq, gains, q }: EqParameter,
  mode: EqMode,
): EventParameters | undefined {
  const model = getConnectedDevice()?.modelInfo;
  if (!model) return undefined;
  const presets = model.supportFeatures.eqV2Presets?.[mode === 'GEQ' ? 'geq' : 'peq'] ?? [];
  return {
    device: model.modelName,
    mode,
    bankName: presets.some((preset) => preset.name === name) ? name : 'CustomizedEQ',
    freq: JSON.stringify(freq),
    gains: JSON.stringify(gains),
    q: q && JSON.stringify(q),
    ...bandGains(gains),
  };
}

/** The user leaves the equalizer with this setting. */
export function setEqV2AnalyticsFixedEvent(name: string, param: EqParameter, mode: EqMode): void {
  const parameters = equalizerParameters(name, param, mode);
  if (parameters) logAnalyticsEvent('FixedEqualizerV2Parameter', parameters);
}

/** `libraryAmount` counts the user's own entries after the save. */
export function setEqV2AnalyticsSaveEvent(
  name: string,
  param: EqParameter,
  mode: EqMode,
  libraryAmount: number,
  isReplace: boolean,
  isClip = false,
): void {
  const parameters = equalizerParameters(name, param, mode);
  if (!parameters) return;
  logAnalyticsEvent('SaveEqLibraryParameter', {
    ...parameters,
    libraryAmount,
    isReplace: String(isReplace),
    isClip: String(isClip),
  });
}

// Which way of editing the users of the parametric editor prefer

export const ButtonType = { gain: 0, freq: 1, q: 2 } as const;
export type ButtonType = (typeof ButtonType)[keyof typeof ButtonType];

/** From this many touches on, a way of editing counts as used. */
const MANY = 11;

let graphTouches = 0;
const buttonTouches = { [ButtonType.gain]: 0, [ButtonType.freq]: 0, [ButtonType.q]: 0 };

export function countUpUiTouch(kind: 'GRAPH_TOUCH' | 'BUTTON_TOUCH', button?: ButtonType): void {
  if (kind === 'GRAPH_TOUCH') graphTouches += 1;
  else if (button !== undefined) buttonTouches[button] += 1;
}

function preferredWay(graph: number, buttons: number): string {
  if (graph >= MANY) return buttons >= MANY ? 'Both_method_use' : 'Graph_use';
  return buttons >= MANY ? 'Button_use' : 'Not_many_use';
}

/** The parametric editor closes. */
export function setPeqUiTouchEvent(): void {
  const { [ButtonType.gain]: gain, [ButtonType.freq]: freq, [ButtonType.q]: q } = buttonTouches;
  const buttons = gain + freq + q;
  const device = connectedModelName();
  logAnalyticsEvent('TapPeqUi', {
    device,
    state: preferredWay(graphTouches, buttons),
    peqGraphicTouchCount: graphTouches,
    peqButtonTouchCount: buttons,
  });
  if (freq) logAnalyticsEvent('TapPeqUiButtonFreq', { device, value: freq });
  if (gain) logAnalyticsEvent('TapPeqUiButtonGain', { device, value: gain });
  if (q) logAnalyticsEvent('TapPeqUiButtonQ', { device, value: q });

  graphTouches = 0;
  Object.assign(buttonTouches, { [ButtonType.gain]: 0, [ButtonType.freq]: 0, [ButtonType.q]: 0 });
}
