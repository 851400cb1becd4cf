const { readFileSync } = require('node:fs');
const path = require('node:path');
const { parseSync } = require('@babel/core');

const KIT = 'kestrova-native-ui';
const FOLDER = path.join(__dirname, '../packages', KIT, 'src');

/** The modules that the names of an index come from, as its folder and those below it hand them out. */
function readIndex(folder = '') {
  const filename = path.join(FOLDER, folder, 'index.ts');
  const { program } = parseSync(readFileSync(filename, 'utf8'), {
    filename,
    configFile: false,
    parserOpts: { plugins: ['typescript'] },
  });
  return program.body.flatMap(({ source, specifiers }) => {
    const module = path.join(folder, source.value);
    return specifiers
      ? specifiers.map(({ exported }) => [exported.name, `${KIT}/src/${module}`])
      : readIndex(module);
  });
}

const origins = Object.fromEntries(readIndex());

/**
 * Takes every name of the kit from the module that it comes from. The kit's index names all of them, and the bundler
 * would put the whole kit into the first load because the first page needs a few. Worth 50 KB, more than the build's
 * other tricks together: this one is worth mending.
 */
const plugin = ({ types }) => ({
  visitor: {
    ImportDeclaration(declaration) {
      const { source, importKind, specifiers } = declaration.node;
      if (source.value !== KIT || importKind === 'type') return;
      declaration.replaceWithMultiple(
        specifiers.map((specifier) =>
          types.importDeclaration(
            [specifier],
            types.stringLiteral(origins[specifier.imported.name]),
          ),
        ),
      );
    },
  },
});

module.exports = Object.assign(plugin, { origins });
