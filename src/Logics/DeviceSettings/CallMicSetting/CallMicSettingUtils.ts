import { messages } from '../../../Localization/messages';
import { CallMicSetting } from '../../../Models/DeviceSettingTypes';
import { offers } from '../../DeviceUtils/DeviceUtils';

type Texts = Record<'name' | 'note', string>;

const texts: Readonly<Record<number, () => Texts>> = {
  [CallMicSetting.NATURAL_MODE]: () => ({
    name: messages.CALL_MIC_NATURAL_MODE,
    note: messages.NOTE_NATURAL_MODE,
  }),
  [CallMicSetting.NOISE_REDUCTION_MODE]: () => ({
    name: messages.CALL_MIC_NOISE_REDUCTION_MODE,
    note: messages.NOTE_NOISE_REDUCTION_MODE,
  }),
};

/** The texts are empty for a setting that this release does not know. */
export const CallMicSettingUtils = {
  supportsFeature: offers((features) => features.callMicSetting),
  getSettingName: (setting: number): string => texts[setting]?.().name ?? '',
  getSettingNote: (setting: number): string => texts[setting]?.().note ?? '',
};
