/** @jest-environment ./simulator/testing/monkey/environment.js */
import { testMonkey } from './testMonkey';

testMonkey('android', [79, 302]);
