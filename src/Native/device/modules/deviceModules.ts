/** The modules of a real phone: those of the native project, and where it has none, the port's own. */
import mitt from 'mitt';
import { NativeEventEmitter, NativeModules } from 'react-native';
import type { NativeModules as Modules } from '../../modules';
import type { Phone } from '../../phone';
import { libraryModules } from './libraryModules';

type Listener = (payload: unknown) => void;

export function deviceModules(): Pick<Phone, 'module' | 'addListener'> {
  const made = new Map<string, unknown>();
  const ownEvents = mitt<Record<string, unknown>>();
  const emitters = new Map<string, NativeEventEmitter>();

  function module<N extends keyof Modules>(name: N): Modules[N] | undefined {
    if (!made.has(name)) {
      const make = libraryModules[name] as ((emit: unknown) => unknown) | undefined;
      const emit = (event: string, payload: unknown) => ownEvents.emit(`${name}.${event}`, payload);
      made.set(name, NativeModules[name] ?? make?.(emit));
    }
    return made.get(name) as Modules[N] | undefined;
  }

  function addListener(name: keyof Modules, event: string, listener: Listener) {
    if (NativeModules[name]) {
      const emitter = emitters.get(name) ?? new NativeEventEmitter(NativeModules[name]);
      emitters.set(name, emitter);
      return emitter.addListener(event, listener);
    }
    // It sends nothing before it is made.
    module(name);
    ownEvents.on(`${name}.${event}`, listener);
    return { remove: () => ownEvents.off(`${name}.${event}`, listener) };
  }

  return {
    module,
    addListener: (name, event, listener) => addListener(name, event, listener as Listener),
  };
}
