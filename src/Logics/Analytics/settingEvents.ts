import { messages } from '../../Localization/messages';
import type { DeviceModelInfo } from '../../Models/DeviceModelInfo';
import type { AnalyticsValue } from '../../Native/facilities/Analytics';
import { phone } from '../../Native/phone';
import { int2Hex } from '../../Utils/Converters';
import type { EventParameters } from './logAnalyticsEvent';

/** An event about a setting: what is reported of its value. */
export interface SettingEvent<T> {
  name: string;
  /** Absent for an event that needs no value. */
  parameters?: (value: T, model: DeviceModelInfo) => EventParameters;
}

/** The value as it is. */
const plain = <T extends AnalyticsValue>(name: string): Required<SettingEvent<T>> => ({
  name,
  parameters: (settingValue) => ({ settingValue }),
});

/** The value by name; one outside the list is reported without a value. */
const named = (name: string, names: readonly string[]): Required<SettingEvent<number>> => ({
  name,
  parameters: (value) => ({ settingValue: names[value] }),
});

const event = <T>(
  name: string,
  parameters: NonNullable<SettingEvent<T>['parameters']>,
): Required<SettingEvent<T>> => ({ name, parameters });

export const AMBIENCE_MODES = ['Off', 'HearThrough', 'NoiseCanceling'];
const NC_PRESETS = ['officeStudy', 'onTheGo', 'airplane', 'Home', 'Train'];

/** The presets count from 1; the optimized one has no name. */
export const noiseCancelPresetName = (preset: number): string | undefined => NC_PRESETS[preset - 1];

export const bandGains = (gains: readonly number[]): EventParameters =>
  Object.fromEntries([1, 2, 3, 4, 5].map((band) => [`band${band}Gain`, gains[band - 1]]));

function bankName(bank: number, model: DeviceModelInfo): string {
  const info = model.supportFeatures.eqInfo?.find((entry) => entry.bank === bank);
  if (!info) return messages.ORIGINAL_EQ;
  return info.type === 'Customize' ? 'CustomizedEQ' : info.name;
}

let quickHearThroughSince: number | undefined;

/** Seconds for which quick hear-through was on, once it goes off. */
function activeTime(isOn: boolean): number {
  const now = phone().timers.now();
  if (isOn) quickHearThroughSince = now;
  return (now - (quickHearThroughSince ?? now)) / 1000;
}

/** One row per kind of setting change. */
export const settingEvents = {
  disconnect: { name: 'Disconnect' },
  /** The codec's label. */
  setCodec: plain<string>('SetCodec'),
  setAmbience: named('SetAmbience', AMBIENCE_MODES),
  setHearThroughLevel: plain<number>('SetHearThroughLevel'),
  setNoiseCancelPreset: event<number>('SetNoiseCancelPreset', (preset) => ({
    settingValue: noiseCancelPresetName(preset),
  })),
  setGuideSound: named('SetGuideSound', ['Off', 'On']),
  setGuideSoundLanguage: plain<number>('setGuideSoundLanguage'),
  setVoiceAssistant: named('SetVoiceAssistant', ['default', 'alexa']),
  setAutoPowerOff: plain<boolean>('SetAutoPowerOff'),
  setSidetone: event<{ state: number; gain: number }>('setSidetone', ({ state, gain }) => ({
    state,
    gain,
  })),
  setCallNoiseCancelling: plain<boolean>('setCallNoiseCancelling'),
  setEarDetectionMode: plain<boolean>('SetEarDetectionMode'),
  setEarDetectAutoPlayPause: plain<boolean>('SetEarDetectAutoPlayPause'),
  setEarDetectAutoPowerOff: plain<boolean>('SetEarDetectAutoPowerOff'),
  setVolumeStep: named('SetVolumeStep', ['16', '32', '64', '100']),
  setVolumeBalanceWhenExit: plain<number>('SetVolumeBalanceWhenExit'),
  setLowLatencyMode: event<boolean>('SetLowLatencyMode', (isOn) => ({
    settingValue: isOn ? 1 : 0,
  })),
  /** The current bank with its gains. */
  fixedEqualizerParameter: event<{ bank: number; gains: readonly number[] }>(
    'FixedEqualizerParameter',
    ({ bank, gains }, model) => ({
      settingValue: bank,
      bankName: bankName(bank, model),
      ...bandGains(gains),
    }),
  ),
  setQuickHearThrough: event<boolean>('SetQuickHearThrough', (isOn) => ({
    settingValue: isOn,
    activeTime: activeTime(isOn),
  })),
  setTouchSensor: event<{ isEnabled: boolean; sensitivity: number }>(
    'SetTouchSensor',
    ({ isEnabled, sensitivity }) => ({
      settingValue: isEnabled,
      sensitivity: isEnabled ? sensitivity : 0,
    }),
  ),
  resetPersonalize: { name: 'ResetNcPersonalized' },
  setOperationLock: plain<boolean>('SetOperationLock'),
  setMultiTouchInterval: plain<number>('SetMultiTouchInterval'),
  setMultiClickInterval: plain<number>('SetMultiClickInterval'),
  setEqAppParameterId: event<number>('SetEqAppParameterId', (id) => ({
    settingValue: int2Hex(id),
  })),
  setMultipoint: plain<boolean>('SetMultipointState'),
  /** Minutes. */
  setAutoPowerOffOnIdle: event<{ isEnabled: boolean; timeout: number }>(
    'SetAutoPowerOffOnIdle',
    ({ isEnabled, timeout }) => ({ settingValue: isEnabled, timeout }),
  ),
  setBgmMode: plain<boolean>('SetBgmMode'),
  setClipLatch: plain<number>('SetClipLatch'),
  setLeAudio: plain<boolean>('SetLeAudio'),
};
