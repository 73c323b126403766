const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// A module loads when its code is first used, so the first screen waits only for what it draws.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });
// Of the wheel's calendar, and of logos in 2D codes: the app has neither.
const unused = ['date-fns', 'react-native-svg/css'];
config.resolver.resolveRequest = (context, name, platform) =>
  unused.includes(name) ? { type: 'empty' } : context.resolveRequest(context, name, platform);
module.exports = config;
