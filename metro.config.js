const { getDefaultConfig } = require('expo/metro-config');

const config = getDefaultConfig(__dirname);
// A module loads when its code is first used, so the first screen waits only for what it draws.
config.transformer.getTransformOptions = async () => ({ transform: { inlineRequires: true } });
module.exports = config;
