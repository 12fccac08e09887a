const { createHash } = require('node:crypto');
const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { join, posix } = require('node:path');

const source = join(__dirname, '../../src');
const INDEX = /^export (?:\*|\{([^}]*)\}) from '(\.[^']*)'/gm;

/** What an index offers: for each name the module that has it, and the name that it has there. */
function readIndex(folder) {
  const names = new Map();
  for (const [, list, file] of readFileSync(join(source, folder, 'index.ts'), 'utf8').matchAll(INDEX)) {
    const module = posix.join(folder, file);
    if (!list) {
      for (const [name, place] of readIndex(module)) names.set(name, place);
      continue;
    }
    for (const entry of list.split(',').map((text) => text.trim())) {
      if (!entry || entry.startsWith('type ')) continue;
      const [name, shownAs = name] = entry.split(' as ');
      names.set(shownAs, { module, name });
    }
  }
  return names;
}

const indexes = new Map();

function placeOf(name, folder) {
  if (!indexes.has(folder)) indexes.set(folder, readIndex(folder));
  return indexes.get(folder).get(name);
}

/**
 * Whoever imports the index of the design system gets all of it, and a first page would come with every list,
 * sheet and slider. So each name is taken from its own module.
 */
module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source: from, specifiers, importKind } = path.node;
      const [, folder] = /^@\/(design-system(?:\/[\w-]+)?)$/.exec(from.value) ?? [];
      if (!folder || importKind === 'type' || !existsSync(join(source, folder, 'index.ts'))) return;
      path.replaceWithMultiple(
        specifiers
          .filter((specifier) => specifier.importKind !== 'type')
          .map(({ imported, local }) => {
            const place = placeOf(imported?.name, folder);
            if (!place) throw path.buildCodeFrameError(`${from.value} has no value named ${local.name}`);
            return types.importDeclaration(
              [types.importSpecifier(local, types.identifier(place.name))],
              types.stringLiteral(`@/${place.module}`),
            );
          }),
      );
    },
  },
});

/** Changes with every index. The bundler keeps what the plugin has made of a module as long as that stays the same. */
module.exports.indexVersion = () => {
  const folder = join(source, 'design-system');
  const files = readdirSync(folder, { recursive: true }).filter((file) => /(^|[\\/])index\.ts$/.test(file));
  const hash = createHash('sha1');
  for (const file of files.sort()) hash.update(readFileSync(join(folder, file)));
  return hash.digest('hex');
};
