import {
  AirplaneSvg,
  HomeSvg,
  OfficeStudySvg,
  OnTheGoSvg,
  OptimizedSvg,
  TrainSvg,
} from '../../../Icons';
import { messages } from '../../../Localization/messages';
import { NoiseCancelPreset } from '../../../Models/SoundTypes';

const look = (Icon: typeof HomeSvg, title: string, description: string) => ({
  Icon,
  title,
  description,
});

const looks: Readonly<Record<number, () => ReturnType<typeof look>>> = {
  [NoiseCancelPreset.OFFICE_STUDY]: () =>
    look(OfficeStudySvg, messages.office_study, messages.ME_032_04),
  [NoiseCancelPreset.ON_THE_GO]: () => look(OnTheGoSvg, messages.on_the_go, messages.ME_032_03),
  [NoiseCancelPreset.AIRPLANE]: () => look(AirplaneSvg, messages.airplane, messages.ME_032_02),
  [NoiseCancelPreset.HOME]: () => look(HomeSvg, 'Home', messages.ME_032_07),
  [NoiseCancelPreset.TRAIN]: () => look(TrainSvg, 'Train', messages.ME_032_08),
  [NoiseCancelPreset.OPTIMIZED]: () => look(OptimizedSvg, 'Optimized', messages.ME_032_06),
};

/** Icon, title and description of a noise-cancelling preset. The titles are the same in every language. */
export const presetLook = (preset: number) => looks[preset]?.() ?? look(AirplaneSvg, 'title', '');
