/** Everything that a phone would do comes from the simulated phone; see simulator/testing. */
module.exports = {
  preset: 'jest-expo/android',
  // After the test runner has loaded: its own time-outs must not follow the simulated clock.
  setupFilesAfterEnv: ['./simulator/testing/setup.ts'],
  testSequencer: './simulator/testing/longFirst.js',
  // The first test of a file also pays for loading the app's modules, long on a cold machine.
  testTimeout: 60_000,
  // On such a machine a worker full of freshly compiled modules also takes long to end.
  workerGracefulExitTimeout: 10_000,
  testPathIgnorePatterns: ['/node_modules/', '/android/', '/ios/', '/dist/'],
  transformIgnorePatterns: [
    '/node_modules/(?!((jest-)?react-native|@react-native(-community)?|expo(nent)?|@expo(nent)?/.*|@expo-google-fonts/.*|@react-navigation/.*|react-navigation|jotai|mitt|@noble/.*|@quidone/.*))',
  ],
};
