const { join } = require('node:path');
const { getDefaultConfig } = require('expo/metro-config');
const app = require('../../../metro.config');

const config = getDefaultConfig(__dirname);
const root = join(__dirname, '../../..');
config.watchFolders = [join(root, 'node_modules')];
config.resolver.nodeModulesPaths = [join(root, 'node_modules')];
// Built as the app is, or the comparison would tell of the builds.
config.transformer.getTransformOptions = app.transformer.getTransformOptions;
module.exports = config;
