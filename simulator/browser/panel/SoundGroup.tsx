import { modelByCode } from '../../devices/newRecord';
import { topLevel } from '../../devices/volume';
import { Buttons, Group, type GroupProps, Hint, Range, Switch } from './controls';

/** What the wearer does at the device itself, as far as the model can. */
export function SoundGroup({ device }: GroupProps) {
  const { isTw, supportFeatures: features } = modelByCode(device.code);
  const { media, call, buds, volume, talkThrough, quickHearThrough } = device.state;
  // The second generation has talk-through in its place, and FLT3 has one hear-through only.
  const hasQuickHearThrough =
    features.ambienceModeSetting && !features.ambienceModeV2 && device.code !== 'FLT3';
  return (
    <Group title="Listening">
      <Switch
        label="Music is playing"
        on={media.playing}
        set={(playing) => device.change({ media: { playing } })}
      />
      <Switch
        label="Phone call"
        on={call.active}
        set={(active) => device.change({ call: { active } })}
      />
      {isTw && (
        <Switch
          label="Second bud is there"
          on={buds.secondary}
          set={(secondary) => device.change({ buds: { secondary } })}
        />
      )}
      {hasQuickHearThrough && (
        <Switch
          label="Quick hear-through"
          on={quickHearThrough.on}
          set={(on) => device.change({ quickHearThrough: { on } })}
        />
      )}
      {features.talkThrough && (
        <Switch
          label="Talk-through"
          on={talkThrough.on}
          set={(on) => device.change({ talkThrough: { on } })}
        />
      )}
      {features.volumeLevel && (
        <Range
          label="Device volume"
          value={volume.level}
          min={0}
          max={topLevel(volume.steps)}
          onChange={(level) => device.change({ volume: { level } })}
        />
      )}
      <Hint>A model with two sources takes a new volume from the app only while music plays.</Hint>
    </Group>
  );
}

export const VolumeKeysGroup = ({ phone }: GroupProps) => (
  <Group title="Volume keys">
    <Buttons
      actions={{ Quieter: () => phone.pressVolumeKey(-1), Louder: () => phone.pressVolumeKey(1) }}
    />
    <Hint>The app shows the phone's volume where it cannot set the device's own.</Hint>
  </Group>
);
