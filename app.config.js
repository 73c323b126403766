/**
 * What leaves an iPhone, and why: the ears' photos and profile for 360 Reality Audio, and what Google's ML Kit
 * reports of itself when it reads a 2D code or finds a face.
 */
const collectedData = {
  PhotosorVideos: ['AppFunctionality'],
  OtherDataTypes: ['AppFunctionality'],
  DeviceID: ['AppFunctionality', 'Analytics'],
  ProductInteraction: ['Analytics'],
  PerformanceData: ['Analytics'],
  OtherDiagnosticData: ['Analytics'],
};

const privacyManifests = {
  NSPrivacyTracking: false,
  NSPrivacyCollectedDataTypes: Object.entries(collectedData).map(([type, purposes]) => ({
    NSPrivacyCollectedDataType: `NSPrivacyCollectedDataType${type}`,
    NSPrivacyCollectedDataTypeLinked: false,
    NSPrivacyCollectedDataTypeTracking: false,
    NSPrivacyCollectedDataTypePurposes: purposes.map(
      (purpose) => `NSPrivacyCollectedDataTypePurpose${purpose}`,
    ),
  })),
};

/** Adds to app.json its translations, and what must not stand in the repository. */
module.exports = ({ config }) => ({
  ...config,
  ios: { ...config.ios, privacyManifests },
  // They also tell iOS the app's languages: without them its own sheets and buttons stay English.
  locales: require('./src/Localization/permissionTexts.json'),
  plugins: [
    ...config.plugins,
    [
      './tools/plugins/withVisibleApps',
      { packages: process.env.EXPO_PUBLIC_360RA_PACKAGES?.match(/[^\s,]+/g) ?? [] },
    ],
    [
      'react-native-maps',
      {
        androidGoogleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_ANDROID,
        iosGoogleMapsApiKey: process.env.EXPO_PUBLIC_GOOGLE_MAPS_KEY_IOS,
      },
    ],
  ],
});
