import type { Yoga } from 'yoga-layout/load';

/** What `environment.js` hands into the test. */
interface Outside {
  yoga: Yoga;
  /** A source file as a function that can be run many times. */
  compile(
    file: string,
  ): (module: object, exports: object, require: (id: string) => unknown) => void;
  /** Lets promises and React do all that they can do without time passing. Answers whether React drew. */
  untilIdle(): Promise<boolean>;
  /** In place of Jest's own listener, until the returned function is called. */
  onUnhandledRejection(listener: (reason: unknown) => void): () => void;
  /** Costs much time, since there is always something that turns without end. */
  drawsEveryFrame?: boolean;
}

export const outside: Outside = Reflect.get(globalThis, 'outside');
