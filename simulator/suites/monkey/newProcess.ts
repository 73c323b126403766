/**
 * Our own modules as in a process that has just begun, so that no run inherits anything from another.
 * Jest's way to do that loads the libraries anew as well and compiles everything again, which takes seconds.
 */
import { dirname, resolve } from 'node:path';
import { Fragment, jsx } from 'react/jsx-runtime';
import { clock } from '../../testing/phone';
import { outside } from './outside';

interface Source {
  run: ReturnType<typeof outside.compile>;
  /** By what the source imports: one of our files, or how to get what all processes share. */
  imports: Map<string, string | { shared: unknown }>;
}

const sources = new Map<string, Source>();

const standIns: Record<string, () => unknown> = {
  // Libraries keep the timers that they found when they loaded.
  [require.resolve('../../clock')]: () => ({ manualClock: () => clock }),
  // As `setup.ts` replaces it.
  [require.resolve('../../../src/Components/SortableList/DragList')]: () =>
    require('../../../src/Components/SortableList/DragList'),
};

// Each use of one of its exports would have Jest look the module up again.
const kit: object = require('react-native');
for (const [name, { get }] of Object.entries(Object.getOwnPropertyDescriptors(kit))) {
  let value: unknown;
  if (get) Object.defineProperty(kit, name, { get: () => (value ??= get()) });
}

function locate(id: string, from: string) {
  // Our sources are compiled for development, which the release of React does not serve.
  if (id === 'react/jsx-dev-runtime') return { shared: { Fragment, jsxDEV: jsx } };
  if (!id.startsWith('.')) return { shared: require(id) };
  const file = require.resolve(resolve(dirname(from), id));
  if (standIns[file]) return { shared: standIns[file]() };
  return /\.tsx?$/.test(file) ? file : { shared: require(file) };
}

/** Gives the `require` of the new process, which takes whole paths. */
export function newProcess() {
  const modules = new Map<string, { exports: object }>();

  return function load<Exports>(file: string): Exports {
    let module = modules.get(file);
    if (!module) {
      module = { exports: {} };
      modules.set(file, module);
      const source = sources.get(file) ?? { run: outside.compile(file), imports: new Map() };
      sources.set(file, source);
      source.run(module, module.exports, (id) => {
        const found = source.imports.get(id) ?? locate(id, file);
        source.imports.set(id, found);
        return typeof found === 'string' ? load(found) : found.shared;
      });
    }
    return module.exports as Exports;
  };
}
