import type { WebFault } from '../../phone/internet';
import { MUSIC_APPS } from '../../phone/otherApps';
import { FACE_IN_PLACE, type PhoneState } from '../../phone/PhoneState';
import { RUDI_360RA_CALLS } from '../../services/rudi360raCalls';
import { InstallSwitches } from './AppsGroup';
import { Choice, Group, type GroupProps, Hint, Range, Switch } from './controls';

const COUNTRIES = {
  DE: 'Germany',
  JP: 'Japan',
  US: 'United States',
  FR: 'France (one app)',
  IS: 'Iceland (no apps)',
};

const CALCULATIONS: Record<PhoneState['hrtfCalculation'], string> = {
  completes: 'Completes',
  fails: 'Fails',
  endless: 'Never ends',
};

const FAULTS: Record<string, WebFault> = {
  'Error status': 500,
  Silence: 'silent',
  'Login page': 'loginPage',
};

const CAMERA_FAULTS = [
  ['takePhoto', 'The shutter fails'],
  ['resize', 'The conversion fails'],
  ['crop', 'The crop fails'],
] as const;

const options = (titles: Record<string, string>) =>
  Object.entries(titles).map(([value, title]) => (
    <option key={value} value={value}>
      {title}
    </option>
  ));

function FaceControls({ phone }: GroupProps) {
  const { face } = phone.state;
  const move = (change: Partial<typeof FACE_IN_PLACE>) =>
    phone.set({ face: { ...FACE_IN_PLACE, ...face, ...change } });
  const { width, yaw, roll } = face ?? FACE_IN_PLACE;
  return (
    <>
      <Switch
        label="Face in view"
        on={face !== null}
        set={(on) => phone.set({ face: on ? FACE_IN_PLACE : null })}
      />
      {/* The farther away, the narrower. */}
      <Range
        label="Distance"
        min={-380}
        max={-140}
        value={-width}
        onChange={(far) => move({ width: -far })}
      />
      <Range label="Turn" min={-40} max={40} value={yaw} onChange={(to) => move({ yaw: to })} />
      <Range label="Tilt" min={-20} max={20} value={roll} onChange={(to) => move({ roll: to })} />
    </>
  );
}

function ServiceFaults({ phone }: GroupProps) {
  const { faults } = phone.facilities.internet;
  const choose = (call: RegExp, title: string) => {
    if (FAULTS[title]) faults.set(call, FAULTS[title]);
    else faults.delete(call);
    phone.changed();
  };
  return Object.entries(RUDI_360RA_CALLS).map(([label, call]) => (
    <Choice
      key={label}
      label={label}
      value={Object.keys(FAULTS).find((title) => FAULTS[title] === faults.get(call)) ?? ''}
      onChange={(title) => choose(call, title)}
    >
      <option value="">Works</option>
      {Object.keys(FAULTS).map((title) => (
        <option key={title}>{title}</option>
      ))}
    </Choice>
  ));
}

export function Rudi360raGroup(props: GroupProps) {
  const { phone } = props;
  const { state, facilities } = phone;
  const certify = (certified360ra: boolean) => {
    phone.set({ certified360ra, hearingProfiles: 0 });
    phone.restart();
  };
  return (
    <Group title="360 Reality Audio">
      <Hint>
        For LUN6, ORB8 and OPA1. On the photo to crop, a drag with Shift held stands for two
        fingers: to the right they part.
      </Hint>
      <FaceControls {...props} />
      <Choice label="Country" value={state.country} onChange={(country) => phone.set({ country })}>
        {options(COUNTRIES)}
      </Choice>
      <InstallSwitches phone={phone} apps={MUSIC_APPS} />
      {state.os === 'android' && (
        <Switch
          label="Certified phone (restarts the app)"
          on={state.certified360ra}
          set={certify}
        />
      )}
      {CAMERA_FAULTS.map(([fault, label]) => (
        <Switch
          key={fault}
          label={label}
          on={facilities.faults[fault]}
          set={(on) => {
            facilities.faults[fault] = on;
            phone.changed();
          }}
        />
      ))}
      <Choice
        label="Calculation"
        value={state.hrtfCalculation}
        onChange={(name) => phone.set({ hrtfCalculation: name as keyof typeof CALCULATIONS })}
      >
        {options(CALCULATIONS)}
      </Choice>
      <ServiceFaults {...props} />
    </Group>
  );
}
