import type { DeviceCore } from './DeviceCore';
import type { TimerRecord } from './DeviceRecord';

const replaced = (device: DeviceCore, slot: number, patch: Partial<TimerRecord>) => ({
  timers: device.state.timers.map((timer, index) =>
    index === slot ? { ...timer, ...patch } : timer,
  ),
});

export const remainingSeconds = (device: DeviceCore, timer: TimerRecord) =>
  timer.state === 'running'
    ? Math.max(0, Math.ceil((timer.endsAt - device.phone.clock.now()) / 1000))
    : 0;

export function setTimer(device: DeviceCore, slot: number, patch: Partial<TimerRecord>): void {
  device.write(replaced(device, slot, patch));
}

export function setTimerState(device: DeviceCore, slot: number, state: TimerRecord['state']): void {
  const timer = device.state.timers[slot];
  if (!timer) return;
  const endsAt = state === 'running' ? device.phone.clock.now() + timer.seconds * 1000 : 0;
  setTimer(device, slot, { state, endsAt });
  if (state === 'running') ringLater(device, slot, endsAt);
}

function ringLater(device: DeviceCore, slot: number, endsAt: number): void {
  device.phone.later(
    () => {
      const timer = device.state.timers[slot];
      if (timer?.state !== 'running' || timer.endsAt !== endsAt) return;
      device.change(replaced(device, slot, { state: 'ringing' }));
    },
    Math.max(0, endsAt - device.phone.clock.now()),
  );
}

/** The device goes on counting while the app's process starts anew. */
export function resumeTimers(device: DeviceCore): void {
  device.state.timers.forEach((timer, slot) => {
    if (timer.state === 'running') ringLater(device, slot, timer.endsAt);
  });
}
