const { getDefaultConfig } = require('expo/metro-config');
const { join } = require('node:path');

// The packages are those of the app above.
const root = join(__dirname, '../..');
const config = getDefaultConfig(__dirname);
config.watchFolders = [join(root, 'node_modules')];
config.resolver.nodeModulesPaths = [join(root, 'node_modules')];
module.exports = config;
