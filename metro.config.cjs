const { getDefaultConfig } = require('expo/metro-config');
const { origins } = require('./scripts/kitImports.cjs');
// Here it also guards the bundles that Gradle and Xcode make.
require('./scripts/releaseSettings.cjs');

const config = getDefaultConfig(__dirname);

// The scanner's decoder for browsers is a file of the build, as fonts are.
config.resolver.assetExts.push('wasm');

/**
 * Parts of libraries that the app never uses. In a browser the first brings all of React Native into the first load,
 * and the next its lists. Worth 25 KB; it may go.
 */
const UNUSED = /\/(views\/InteractionManager|Animated(Flat|Section)List|HeaderSearchBar)\.js$/;

/**
 * Libraries of which a browser needs only a part. Together with `es2015` and the minifier's options below it is worth
 * 10 KB, and 50 ms of the 3.3 s until a slow phone network has brought the first price. All three may go.
 */
const LIGHTER = ['graphql', 'react-native-screens', 'tslib'];

config.resolver.resolveRequest = (context, name, platform) => {
  if (platform !== 'web') return context.resolveRequest(context, name, platform);
  const path = LIGHTER.includes(name) ? `${__dirname}/scripts/lighter/${name}.js` : name;
  const found = context.resolveRequest(context, path, platform);
  return UNUSED.test(found.filePath) ? { type: 'empty' } : found;
};

// Browsers know classes: rxjs has them written out for older ones otherwise.
config.resolver.unstable_conditionsByPlatform.web.push('es2015');

// One kind of quotes packs better than two.
const { output, compress } = config.transformer.minifierConfig;
Object.assign(output, { quote_style: 2 });
Object.assign(compress, { passes: 2, ecma: 2020 });

// Code that was built before a part of the kit moved would look for it in its old place.
config.cacheVersion += JSON.stringify(origins);

module.exports = config;
