/**
 * Google's ML Kit, which reads 2D codes and finds faces, reports on itself through the transport that this
 * service names. Without it there is nowhere to send to, and the transport drops the reports.
 */
const { withAndroidManifest } = require('expo/config-plugins');

const BACKEND = 'com.google.android.datatransport.runtime.backends.TransportBackendDiscovery';

module.exports = (config) =>
  withAndroidManifest(config, (android) => {
    const [application] = android.modResults.manifest.application;
    const others = (application.service ?? []).filter(({ $ }) => $['android:name'] !== BACKEND);
    const removed = { $: { 'android:name': BACKEND, 'tools:node': 'remove' } };
    application.service = [...others, removed];
    return android;
  });
