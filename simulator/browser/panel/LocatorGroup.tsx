import { lazy, Suspense, useState } from 'react';
import type { SignalThreshold } from '../../../src/Models/DeviceModelInfo';
import { modelByCode } from '../../devices/newRecord';
import { meets } from '../../devices/SimulatedDevice';
import { HOME } from '../../phone/PhoneState';
import { upTheStreet } from '../../town/projection';
import { createWalk } from '../../town/walk';
import { Buttons, Choice, Group, type GroupProps, Hint, Switch } from './controls';

const TownMap = lazy(() => import('../../town/TownMap'));

const READINGS = ['getRssi', 'readRssi', 'getPrimaryRssi'];
const TIME_ZONES = [
  'Europe/Berlin',
  'America/New_York',
  'Asia/Tokyo',
  'Asia/Shanghai',
  'Asia/Urumqi',
];
const FIXES = { 300: 'At once', 20000: 'After 20 s', none: 'Never' };

const WEAKEST = -105;
const STRONGEST = -40;

interface SignalProps {
  label: string;
  rssi: number;
  threshold: SignalThreshold | undefined;
  set: (rssi: number) => void;
}

/** The bar below it is red where the model counts a bud as left behind, and green where it is back. */
function Signal({ label, rssi, threshold, set }: SignalProps) {
  const at = (limit: number) => `${(100 * (limit - WEAKEST)) / (STRONGEST - WEAKEST)}%`;
  return (
    <label className="signal">
      {label}
      <small aria-hidden>{rssi} dBm</small>
      <input
        type="range"
        min={WEAKEST}
        max={STRONGEST}
        value={rssi}
        onChange={({ target }) => set(target.valueAsNumber)}
      />
      {threshold && (
        <span className="limits" aria-hidden>
          <small style={{ width: at(threshold.low) }}>far: {threshold.low}</small>
          <small style={{ left: at(threshold.high) }}>near: {threshold.high}</small>
        </span>
      )}
    </label>
  );
}

export function DistanceGroup({ phone, device }: GroupProps) {
  const [walk] = useState(() => createWalk(phone));
  const { position, dark } = phone.state;
  const [region] = useState({ center: upTheStreet(position ?? HOME, 25), span: 0.0011 });
  const { signal, buds } = device.state;
  const { isTw, supportFeatures } = modelByCode(device.code);
  const { misplaceThreshold: thresholds } = supportFeatures;
  const setSignal = (bud: keyof typeof signal) => (rssi: number) => {
    walk.stop();
    device.change({ signal: { [bud]: rssi } });
  };
  return (
    <Group title="Place and distance">
      <div className="town">
        <Suspense>
          <TownMap
            initialRegion={region}
            isDark={dark}
            position={position}
            onPress={(at) => {
              walk.stop();
              phone.set({ position: { ...HOME, ...at } });
            }}
          />
        </Suspense>
      </div>
      <Hint>A click moves the phone. The alert takes 20 seconds of weak signal.</Hint>
      <Buttons
        actions={{ 'Walk away': () => walk.away(device), 'Come back': () => walk.back(device) }}
      />
      <Signal
        label="Signal at the phone"
        rssi={signal.primary}
        threshold={thresholds?.primary}
        set={setSignal('primary')}
      />
      {isTw && (
        <>
          <Signal
            label="Signal between the buds"
            rssi={signal.secondary}
            threshold={thresholds?.secondary}
            set={setSignal('secondary')}
          />
          <Switch
            label="Other bud in reach"
            on={buds.secondary}
            set={(secondary) => device.change({ buds: { secondary } })}
          />
          <Switch
            label="Ignores role switches"
            on={!!device.faults.ignoreRoleSwitch}
            set={(ignoreRoleSwitch) => device.fault({ ignoreRoleSwitch })}
          />
        </>
      )}
      <Switch
        label="Signal readings fail"
        on={meets(device.faults.refuse, 'getRssi')}
        set={(on) => device.fault({ refuse: on ? READINGS : undefined })}
      />
      <Choice
        label="Position fix"
        value={position ? `${phone.state.fixMs}` : 'none'}
        onChange={(fix) =>
          phone.set(
            fix === 'none'
              ? { position: null }
              : { position: position ?? HOME, fixMs: Number(fix) },
          )
        }
      >
        {Object.entries(FIXES).map(([fix, text]) => (
          <option key={fix} value={fix}>
            {text}
          </option>
        ))}
      </Choice>
    </Group>
  );
}

export function BackgroundGroup({ phone }: GroupProps) {
  const { state, facilities } = phone;
  const isAndroid = phone.os === 'android';
  const service = facilities.shown.foregroundService;
  const refusal = (label: string, name: 'association' | 'foregroundService') => (
    <Switch
      label={label}
      on={facilities.faults[name]}
      set={(on) => {
        facilities.faults[name] = on;
        phone.changed();
      }}
    />
  );
  return (
    <Group title="Background and region">
      <Buttons actions={{ 'Kill the app': () => phone.kill() }} />
      {isAndroid && (
        <>
          <Hint>Foreground service: {service === undefined ? 'stopped' : `“${service}”`}</Hint>
          <Switch label="Screen" on={state.screenOn} set={(screenOn) => phone.set({ screenOn })} />
          {refusal('Refuses associations', 'association')}
          {refusal('Refuses the service', 'foregroundService')}
        </>
      )}
      <Choice
        label="Time zone"
        value={state.timeZone}
        onChange={(timeZone) => phone.set({ timeZone })}
      >
        {[...new Set([...TIME_ZONES, state.timeZone])].map((zone) => (
          <option key={zone}>{zone}</option>
        ))}
      </Choice>
      {isAndroid && (
        <Switch
          label="China build"
          on={state.chinaBuild}
          set={(chinaBuild) => phone.set({ chinaBuild })}
        />
      )}
    </Group>
  );
}
