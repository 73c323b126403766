/** Android refuses what belongs to a feature that the manifest does not name. */
const { withAndroidManifest } = require('expo/config-plugins');

module.exports = function withOptionalFeatures(config, { features }) {
  return withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    const others = (manifest['uses-feature'] ?? []).filter(
      ({ $ }) => !features.includes($['android:name']),
    );
    // Not required: the stores would hide the app from phones without them.
    const named = features.map((name) => ({
      $: { 'android:name': name, 'android:required': 'false' },
    }));
    manifest['uses-feature'] = [...others, ...named];
    return android;
  });
};
