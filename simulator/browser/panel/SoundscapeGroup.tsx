import { useEffect, useReducer } from 'react';
import { PHONE, type TimerRecord } from '../../devices/DeviceRecord';
import { modelByCode } from '../../devices/newRecord';
import type { WebFault } from '../../phone/internet';
import { Buttons, Choice, Group, type GroupProps, Hint, Switch } from './controls';

const SOUND_FILES = '.wav';
const DOWNLOAD_FAULTS: Record<string, WebFault> = { 'Wrong checksum': 'damaged', Stalls: 'stalls' };
const OTHER_MUSIC = { title: 'Night Bus North', artist: 'The Copper Wires' };

export function SoundscapeGroup({ phone, device }: GroupProps) {
  const { player, faults, internet } = phone.facilities;
  if (!modelByCode(device.code).supportFeatures.Soundscape) return null;
  const { file, isPlaying } = player.state;
  const fileName = file?.uri.split('/').at(-1);
  const { sources, media } = device.state;
  const other = sources.find(({ address }) => address !== PHONE.address);

  const letOtherPlay = (playing: boolean) =>
    device.change({
      sources: sources.map((source) =>
        source === other
          ? { ...source, connected: source.profiles, away: false, active: playing }
          : { ...source, active: !playing && source.address === PHONE.address },
      ),
      media: { ...OTHER_MUSIC, playing },
    });
  const renewTrack = () => {
    const id = fileName?.slice(0, 4) ?? 'rain';
    const { trackVersions } = phone.state;
    phone.set({ trackVersions: { ...trackVersions, [id]: (trackVersions[id] ?? 1) + 1 } });
  };
  const chooseDownloadFault = (title: string) => {
    const fault = DOWNLOAD_FAULTS[title];
    if (fault) internet.faults.set(SOUND_FILES, fault);
    else internet.faults.delete(SOUND_FILES);
    phone.changed();
  };
  const downloadFault = Object.keys(DOWNLOAD_FAULTS).find(
    (title) => DOWNLOAD_FAULTS[title] === internet.faults.get(SOUND_FILES),
  );
  const faultSwitch = (label: string, name: 'player' | 'trackList') => (
    <Switch
      label={label}
      on={faults[name]}
      set={(on) => {
        faults[name] = on;
        phone.changed();
      }}
    />
  );

  return (
    <Group title="Soundscapes">
      <Hint>
        {fileName ? `${isPlaying ? 'Plays' : 'Paused'}: ${fileName}` : 'Nothing is loaded.'}
      </Hint>
      <Buttons
        actions={{
          'Interrupt playback': isPlaying && player.interrupt,
          'New version of a track': renewTrack,
        }}
      />
      <Hint>The loaded track, or else the rain: the app finds it when the list is opened.</Hint>
      {other && (
        <Switch
          label="Another source plays"
          on={other.active && media.playing}
          set={letOtherPlay}
        />
      )}
      <Choice label="Download" value={downloadFault ?? ''} onChange={chooseDownloadFault}>
        <option value="">Works</option>
        {Object.keys(DOWNLOAD_FAULTS).map((title) => (
          <option key={title}>{title}</option>
        ))}
      </Choice>
      {faultSwitch('The track list is invalid', 'trackList')}
      {faultSwitch('The player does not start', 'player')}
    </Group>
  );
}

function TimerSlot({ phone, device, slot }: GroupProps & { slot: number }) {
  const { timers } = device.state;
  const timer = timers[slot];
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  const isRunning = timer?.state === 'running';
  useEffect(() => {
    if (!isRunning) return;
    const ticks = setInterval(redraw, 500);
    return () => clearInterval(ticks);
  }, [isRunning]);
  if (!timer) return null;

  const turn = (state: TimerRecord['state']) => () =>
    device.change({ timers: timers.map((each) => (each === timer ? { ...each, state } : each)) });
  const secondsLeft = Math.max(0, Math.ceil((timer.endsAt - phone.clock.now()) / 1000));
  return (
    <>
      <Hint>
        Slot {slot + 1}: {isRunning ? `${timer.label}, ${secondsLeft} s left` : timer.state}
      </Hint>
      <Buttons
        actions={{
          'Ring now': isRunning && turn('ringing'),
          'Stop at the earbuds': timer.state !== 'off' && turn('off'),
        }}
      />
    </>
  );
}

export const TimerGroup = (props: GroupProps) =>
  modelByCode(props.device.code).supportFeatures.budsTimer && (
    <Group title="Timers">
      <TimerSlot {...props} slot={0} />
      <TimerSlot {...props} slot={1} />
    </Group>
  );
