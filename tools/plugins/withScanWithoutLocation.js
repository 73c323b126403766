/** From Android 12 on, scans report devices without the location permission only with this promise. */
const { withAndroidManifest } = require('expo/config-plugins');

const SCAN = 'android.permission.BLUETOOTH_SCAN';

module.exports = (config) =>
  withAndroidManifest(config, (file) => {
    const { manifest } = file.modResults;
    const others = (manifest['uses-permission'] ?? []).filter(
      ({ $ }) => $['android:name'] !== SCAN,
    );
    const scan = { $: { 'android:name': SCAN, 'android:usesPermissionFlags': 'neverForLocation' } };
    manifest['uses-permission'] = [...others, scan];
    return file;
  });
