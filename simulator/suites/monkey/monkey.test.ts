/** @jest-environment ./simulator/suites/monkey/environment.js */
import { testMonkey } from './testMonkey';

testMonkey('android', [79, 302, 21299, 23072, 23119, 204476, 1002524, 1100615, 1112523]);
