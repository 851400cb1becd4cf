const { getDefaultConfig } = require('expo/metro-config');
const { origins } = require('./scripts/kitImports.cjs');

const config = getDefaultConfig(__dirname);

/**
 * Parts of libraries that the app never uses. In a browser the first brings all of React Native into the first load,
 * and the others its lists.
 */
const UNUSED = /\/(views\/InteractionManager|components\/Animated(Flat|Section)List)\.js$/;

config.resolver.resolveRequest = (context, name, platform) => {
  const found = context.resolveRequest(context, name, platform);
  return platform === 'web' && UNUSED.test(found.filePath) ? { type: 'empty' } : found;
};

// Code that was built before a part of the kit moved would look for it in its old place.
config.cacheVersion += JSON.stringify(origins);

module.exports = config;
