const { readFileSync } = require('node:fs');
const { default: Sequencer } = require('@jest/test-sequencer');

/**
 * A file that begins last must not be a long one. Jest knows the times of earlier runs; on a fresh machine it
 * goes by the size, which misleads where a file of a few lines runs a whole suite.
 */
module.exports = class LongFirst extends Sequencer {
  sort(tests) {
    const isLong = ({ duration, path }) =>
      duration === undefined && /\/suites\/|\.\/test[A-Z]/.test(readFileSync(path, 'utf8'));
    const sorted = super.sort(tests);
    return [...sorted.filter(isLong), ...sorted.filter((test) => !isLong(test))];
  }
};
