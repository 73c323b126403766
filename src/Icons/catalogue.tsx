import type { ComponentType } from 'react';
import { View } from 'react-native';
import { alert_01 } from '../Logics/Theme/colors';
import * as ambience from './ambience';
import * as emblems from './emblems';
import { GuideIconsSvg } from './guides';
import type { IconProps } from './icon';
import { SliderKnobCircleSvg, SliderKnobsRichSvg } from './knobs';
import { BatterySvg, EqPresetSvg, PlayingDeviceSvg, StackedLevelSvg } from './levels';
import { ChannelIconSvg, CurrentLocationSvg, PinIconSvg, RouteSvg } from './locator';
import * as signs from './signs';
import * as sound from './sound';
import * as system from './system';

/** One entry for each value of a property that changes the picture. */
const each = <Value extends string | number>(
  name: string,
  values: readonly Value[],
  draw: (value: Value) => React.JSX.Element,
) => Object.fromEntries(values.map((value) => [`${name} ${value}`, () => draw(value)]));

const {
  VArrowSvg,
  CheckBoxSvg,
  DeleteIconSvg,
  PlusMinusSvg,
  UndoRedoSvg,
  LRArrowSvg,
  ...plainSigns
} = signs;

/** Every icon under its name, ready to draw without properties. */
export const iconCatalogue: Record<string, ComponentType<IconProps>> = {
  ...ambience,
  ...sound,
  ...system,
  ...plainSigns,
  ...emblems,
  // On its own ground, without which a white icon cannot be seen.
  DeleteIconSvg: () => (
    <View style={{ backgroundColor: alert_01 }}>
      <DeleteIconSvg />
    </View>
  ),
  // At the size of its row.
  BuiltInMusicPlayerSvg: () => <sound.BuiltInMusicPlayerSvg iconSize={44} />,
  ...each('VArrowSvg', [0, 90, 180, 270], (rotate) => <VArrowSvg rotate={rotate} />),
  ...each('LRArrowSvg', ['left', 'right'], (type) => <LRArrowSvg type={type} />),
  ...each('UndoRedoSvg', ['undo', 'redo'], (type) => <UndoRedoSvg type={type} />),
  ...each('PlusMinusSvg', ['plus', 'minus'], (type) => <PlusMinusSvg type={type} />),
  ...each('CheckBoxSvg', ['check-box', 'check-box-outline-blank'], (type) => (
    <CheckBoxSvg type={type} />
  )),
  ...each(
    'GuideIconsSvg',
    [
      'PlayPause',
      'TrackForward',
      'TrackBack',
      'VolumeUp',
      'VolumeDown',
      'Mute',
      'ReceiveCall',
      'EndCall',
      'RejectCall',
      'Google',
      'Alexa',
    ],
    (type) => <GuideIconsSvg type={type} size={28} />,
  ),
  ...each('StackedLevelSvg', [1, 2, 3, 4, 5], (level) => (
    <StackedLevelSvg level={level} active={level === 3} />
  )),
  PlayingDeviceSvg: () => <PlayingDeviceSvg size={16} />,
  EqPresetSvg: () => <EqPresetSvg band1={12} band2={6} band3={0} band4={-6} band5={-12} />,
  ...each('BatterySvg', [5, 15, 60, 100], (percent) => (
    <BatterySvg showSlave rchBatteryPercent={percent} lchBatteryPercent={80} />
  )),
  'BatterySvg alone': () => (
    <BatterySvg showSlave={false} rchBatteryPercent={70} lchBatteryPercent={0} />
  ),
  CurrentLocationSvg,
  RouteSvg,
  ...each('ChannelIconSvg', ['lch', 'rch', 'hp'], (type) => <ChannelIconSvg type={type} />),
  ...each('PinIconSvg', ['lch', 'rch', 'hp'], (type) => <PinIconSvg type={type} />),
  SliderKnobCircleSvg: () => <SliderKnobCircleSvg />,
  ...each('SliderKnobsRichSvg', ['Balance', 'Equalizer', 'Volume'], (sliderType) => (
    <SliderKnobsRichSvg sliderType={sliderType} hasShadow />
  )),
};
