/** Since Android 11 an app only learns of the packages that its manifest names under `queries`. */
const { withAndroidManifest } = require('expo/config-plugins');

module.exports = function withVisibleApps(config, { packages }) {
  return withAndroidManifest(config, (android) => {
    const { manifest } = android.modResults;
    manifest.queries ??= [];
    const named = manifest.queries
      .flatMap((query) => query.package ?? [])
      .map((entry) => entry.$['android:name']);
    const missing = packages.filter((name) => !named.includes(name));
    if (missing.length > 0) {
      manifest.queries.push({ package: missing.map((name) => ({ $: { 'android:name': name } })) });
    }
    return android;
  });
};
