import { isInstalled, OPTIONAL_APPS, type OtherApp } from '../../phone/otherApps';
import type { SimulatedPhone } from '../../phone/SimulatedPhone';
import { Group, type GroupProps, Switch } from './controls';

export function InstallSwitches({
  phone,
  apps,
}: {
  phone: SimulatedPhone;
  apps: readonly OtherApp[];
}) {
  const { state } = phone;
  const install = (id: string, on: boolean) => {
    const others = state.installedApps.filter((installed) => installed !== id);
    phone.set({ installedApps: on ? [...others, id] : others });
  };
  return apps.map((app) => {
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
  });
}

export function AppsGroup({ phone }: GroupProps) {
  const { facilities } = phone;
  const refuseLinks = (on: boolean) => {
    facilities.faults.links = on;
    phone.changed();
  };
  return (
    <Group title="Other apps">
      <InstallSwitches phone={phone} apps={OPTIONAL_APPS} />
      <Switch label="No app opens links" on={facilities.faults.links} set={refuseLinks} />
    </Group>
  );
}
