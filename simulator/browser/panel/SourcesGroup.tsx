import { PHONE, type SourceRecord } from '../../devices/DeviceRecord';
import { Group, type GroupProps, Hint, Switch } from './controls';

const VISITOR = { address: '00:1D:BA:44:8E:21', name: 'Living Room TV' };

export function SourcesGroup({ phone, device }: GroupProps) {
  const { sources, visitor } = device.state;
  const { faults } = phone.facilities;

  const change = (changed: SourceRecord, patch: Partial<SourceRecord>) =>
    device.change({
      sources: sources.map((source) => (source === changed ? { ...source, ...patch } : source)),
    });
  const play = (address: string) =>
    device.change({
      sources: sources.map((source) => ({ ...source, active: source.address === address })),
    });
  const leave = (source: SourceRecord, away: boolean) => {
    change(source, { connected: 0, active: false, away });
    if (source.active)
      device.change({
        sources: device.state.sources.map((other) => ({ ...other, active: other.connected > 0 })),
      });
  };

  return (
    <Group title="Other sources and microphone">
      {sources
        .filter(({ address }) => address !== PHONE.address)
        .map((source) => (
          <div key={source.address}>
            <Switch
              label={`${source.name} in reach`}
              on={!source.away}
              set={(on) => leave(source, !on)}
            />
            <Switch
              label={`${source.name} connected`}
              on={source.connected > 0}
              set={(on) =>
                on
                  ? change(source, { connected: source.profiles, away: false })
                  : leave(source, false)
              }
            />
            {source.connected > 0 && (
              <Switch
                label={`${source.name} plays`}
                on={source.active}
                set={(on) => play(on ? source.address : PHONE.address)}
              />
            )}
          </div>
        ))}
      <Switch
        label="A new source wants to pair"
        on={visitor !== null}
        set={(on) => device.change({ visitor: on ? VISITOR : null })}
      />
      <Hint>It connects eight seconds after "Add" in the app.</Hint>
      <Switch
        label="The phone's recorder fails"
        on={faults.recorder}
        set={(on) => {
          faults.recorder = on;
          phone.changed();
        }}
      />
    </Group>
  );
}
