import { isInstalled, OPTIONAL_APPS } from '../../phone/otherApps';
import { Group, type GroupProps, Switch } from './controls';

export function AppsGroup({ phone }: GroupProps) {
  const { state, facilities } = phone;
  const install = (id: string, on: boolean) => {
    const others = state.installedApps.filter((installed) => installed !== id);
    phone.set({ installedApps: on ? [...others, id] : others });
  };
  const refuseLinks = (on: boolean) => {
    facilities.faults.links = on;
    phone.changed();
  };
  return (
    <Group title="Other apps">
      {OPTIONAL_APPS.map((app) => {
        const id = app.id[state.os];
        return (
          id && (
            <Switch
              key={id}
              label={`${app.name} installed`}
              on={isInstalled(state, app)}
              set={(on) => install(id, on)}
            />
          )
        );
      })}
      <Switch label="No app opens links" on={facilities.faults.links} set={refuseLinks} />
    </Group>
  );
}
