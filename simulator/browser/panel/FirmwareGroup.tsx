import { hex4 } from '../../devices/bytes';
import { factoryFirmware } from '../../devices/newRecord';
import type { UpdateTrouble } from '../../devices/SimulatedDevice';
import { hasSingleBuds, takeOut } from '../../devices/update/singleBuds';
import type { WebFault } from '../../phone/internet';
import { Buttons, Choice, Group, type GroupProps, Hint } from './controls';

const NORMAL_MODE = 1;
/** An iPhone takes LUN1 with this firmware only for its update. */
const FIRST_LUN1 = 0x1000;

const TROUBLES: Record<UpdateTrouble, string> = {
  refuses: 'The device refuses',
  silent: 'Never begins',
  stalls: 'Stalls half-way',
  fails: 'Fails half-way',
  losesLink: 'Loses the link half-way',
  hangs: 'The device does not restart',
  keepsOld: 'The old firmware comes back',
};

const SERVICE_FAULTS: Record<string, [addressPart: string, fault: WebFault]> = {
  'Knows no version': ['/versions/latest', 404],
  'Answers no JSON': ['/versions/latest', 'loginPage'],
  'Stays silent': ['/versions/latest', 'silent'],
  'Download stalls': ['.bin', 'stalls'],
  'Download is cut': ['.bin', 'cut'],
  'Wrong checksum': ['.bin', 'damaged'],
};

export function FirmwareGroup({ phone, device }: GroupProps) {
  const { code, state } = device;
  const { latestFirmware } = phone.state;
  const latest = latestFirmware[code] ?? factoryFirmware(code);
  const { faults } = phone.facilities.internet;
  const serviceFault = Object.entries(SERVICE_FAULTS).find(
    ([, [part, fault]]) => faults.get(part) === fault,
  );

  /** The app asks for firmware once per connection. */
  const reconnect = () => phone.isLinked(code) && device.fault({ dropLink: 0 });
  const offerNewer = () => {
    const newer = Math.max(latest, state.firmware.primary) + 1;
    phone.set({ latestFirmware: { ...latestFirmware, [code]: newer } });
    reconnect();
  };
  const makeOld = () => {
    device.change({ firmware: { primary: FIRST_LUN1, secondary: FIRST_LUN1 } });
    reconnect();
  };
  const chooseServiceFault = (title: string) => {
    for (const [part] of Object.values(SERVICE_FAULTS)) faults.delete(part);
    if (SERVICE_FAULTS[title]) faults.set(...SERVICE_FAULTS[title]);
    phone.changed();
  };
  const chooseTrouble = (name: string) => {
    device.fault({ update: name ? (name as UpdateTrouble) : undefined });
    phone.changed();
  };

  return (
    <Group title="Firmware">
      <Hint>
        On the device: {hex4(state.firmware.primary)}. At the service: {hex4(latest)}.
        {state.foreignFiles.length > 0 && ` Files refused: ${state.foreignFiles.length}.`}
      </Hint>
      <Buttons
        actions={{
          'Offer newer firmware': offerNewer,
          ...(code === 'LUN1' && phone.os === 'ios' && { 'Too old for the app': makeOld }),
        }}
      />
      {hasSingleBuds(device) && (
        <>
          <Hint>When the update asks for it, take out of the case and pair:</Hint>
          <Buttons
            actions={{
              'Only L': () => takeOut(phone, device, 'L'),
              'Only R': () => takeOut(phone, device, 'R'),
              Both: () => takeOut(phone, device, 'both'),
            }}
          />
        </>
      )}
      {state.bootMode !== NORMAL_MODE && (
        <Buttons
          actions={{
            'Plug into a computer': () => {
              device.change({ bootMode: NORMAL_MODE });
              reconnect();
            },
          }}
        />
      )}
      <Choice label="Service" value={serviceFault?.[0] ?? ''} onChange={chooseServiceFault}>
        <option value="">Works</option>
        {Object.keys(SERVICE_FAULTS).map((title) => (
          <option key={title}>{title}</option>
        ))}
      </Choice>
      <Choice label="Transfer" value={device.faults.update ?? ''} onChange={chooseTrouble}>
        <option value="">Works</option>
        {Object.entries(TROUBLES).map(([name, title]) => (
          <option key={name} value={name}>
            {title}
          </option>
        ))}
      </Choice>
    </Group>
  );
}
