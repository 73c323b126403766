/** @jest-environment ./simulator/suites/monkey/environment.js */
import { testMonkey } from './testMonkey';

testMonkey(
  'ios',
  [
    14277, 21598, 120038, 250380, 1000570, 1102751, 1107412, 1110683, 1115166, 1118884, 1204004,
    1204340,
  ],
);
