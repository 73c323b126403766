/** Jest's environment for the monkey: the usual one, with what no test can get from inside it. */
const { createRequire } = require('node:module');
const vm = require('node:vm');
const NativeEnvironment = require('jest-expo/src/preset/nativeEnvironment');

const { createScriptTransformer } = createRequire(require.resolve('jest-runtime'))(
  '@jest/transform',
);

/** As Jest loads a module itself, so that both find it in the same cache. */
const AS_COMMON_JS = {
  instrument: false,
  supportsDynamicImport: false,
  supportsExportNamespaceFrom: false,
  supportsStaticESM: false,
  supportsTopLevelAwait: false,
};

const MOST_TURNS = 10_000;

class MonkeyEnvironment extends NativeEnvironment {
  constructor(config, context) {
    // The context that Jest makes asks a proxy at each use of a global such as `Object`, which is slow.
    const { createContext } = vm;
    vm.createContext = () => {
      vm.createContext = createContext;
      return createContext(vm.constants.DONT_CONTEXTIFY);
    };
    super(config, context);
    this.projectConfig = config.projectConfig;
  }

  async setup() {
    await super.setup();
    const transformer = await createScriptTransformer(this.projectConfig);
    const parsingContext = this.getVmContext();

    // React and the navigator as in a release: several times as fast, and without their own checks.
    this.global.process.env.NODE_ENV = 'production';

    // React draws in immediates.
    const waiting = new Set();
    let drawn = false;
    this.global.setImmediate = (callback, ...args) => {
      const immediate = setImmediate(() => {
        waiting.delete(immediate);
        drawn = true;
        callback(...args);
      });
      waiting.add(immediate);
      return immediate;
    };
    this.global.clearImmediate = (immediate) => {
      waiting.delete(immediate);
      clearImmediate(immediate);
    };

    const { loadYoga } = await import('yoga-layout/load');
    this.global.outside = {
      yoga: await loadYoga(),
      compile: (filename) =>
        vm.compileFunction(
          transformer.transform(filename, AS_COMMON_JS).code,
          ['module', 'exports', 'require'],
          { filename, parsingContext },
        ),
      async untilIdle() {
        let turns = 0;
        do {
          await new Promise(setImmediate);
          if (++turns > MOST_TURNS) throw new Error('The app never stops drawing');
        } while (waiting.size > 0);
        const hasDrawn = drawn;
        drawn = false;
        return hasDrawn;
      },
      onUnhandledRejection(listener) {
        const ofJest = process.listeners('unhandledRejection');
        process.removeAllListeners('unhandledRejection').on('unhandledRejection', listener);
        return () => {
          process.off('unhandledRejection', listener);
          for (const each of ofJest) process.on('unhandledRejection', each);
        };
      },
    };
  }
}

module.exports = MonkeyEnvironment;
