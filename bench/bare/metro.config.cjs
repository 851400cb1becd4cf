const { getDefaultConfig } = require('expo/metro-config');
const path = require('node:path');

/** The page is built from the libraries of the app. */
const config = getDefaultConfig(__dirname);
config.watchFolders = [path.resolve(__dirname, '../../node_modules')];
module.exports = config;
