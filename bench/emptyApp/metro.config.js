const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');

// The packages are those of the app above.
const root = path.join(__dirname, '../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [path.join(root, 'node_modules')];
config.resolver.nodeModulesPaths = [path.join(root, 'node_modules')];
module.exports = config;
