/** Adds to app.json its translations, and what must not stand in the repository. */
module.exports = ({ config }) => ({
  ...config,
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
