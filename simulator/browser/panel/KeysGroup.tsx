import { factoryFirmware } from '../../devices/newRecord';
import { Group, type GroupProps, Hint, Switch } from './controls';

/** The last firmware whose keys follow numbered patterns. */
const OLDER_FIRMWARE: Partial<Record<string, number>> = { LUN6: 0x1010, ORB8: 0x1012 };

const RESTART_MS = 1500;

export function KeysGroup({ phone, device }: GroupProps) {
  const { code, state } = device;
  const older = OLDER_FIRMWARE[code];
  if (older === undefined) return null;

  const install = (version: number) => {
    const wasLinked = phone.isLinked(code);
    phone.unlink(code);
    device.change({ firmware: { primary: version, secondary: version } });
    if (wasLinked) phone.later(() => phone.link(code), RESTART_MS);
  };
  return (
    <Group title="Keys">
      <Switch
        label="Older firmware"
        on={state.firmware.primary <= older}
        set={(on) => install(on ? older : factoryFirmware(code))}
      />
      <Hint>The earbuds restart. With the older firmware, “Key Assign” offers fixed patterns.</Hint>
    </Group>
  );
}
