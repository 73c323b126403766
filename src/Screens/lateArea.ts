import { type ComponentType, lazy } from 'react';

/** The screens of a module that is loaded when the first of them opens, by their names. */
export const lateArea =
  <Name extends string>(load: () => Promise<Record<Name, ComponentType>>) =>
  (name: Name) => {
    const screen = lazy(async () => ({ default: (await load())[name] }));
    return () => screen;
  };
