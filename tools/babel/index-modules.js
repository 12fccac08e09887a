const { existsSync, readFileSync } = require('node:fs');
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

/** Nothing for a module that is no index of the design system. */
function indexOf(module) {
  if (!/^@\/design-system(\/[\w-]+)?$/.test(module)) return undefined;
  const folder = module.slice('@/'.length);
  if (!indexes.has(folder)) {
    indexes.set(folder, existsSync(join(source, folder, 'index.ts')) ? readIndex(folder) : undefined);
  }
  return indexes.get(folder);
}

/**
 * Whoever imports the index of the design system gets all of it, and a first page would come with every list,
 * sheet and slider. So each name is taken from its own module.
 */
module.exports = ({ types }) => ({
  visitor: {
    ImportDeclaration(path) {
      const { source: from, specifiers, importKind } = path.node;
      const index = importKind !== 'type' && indexOf(from.value);
      if (!index) return;
      path.replaceWithMultiple(
        specifiers
          .filter((specifier) => specifier.importKind !== 'type')
          .map(({ imported, local }) => {
            const found = index.get(imported?.name);
            if (!found) throw path.buildCodeFrameError(`${from.value} has no value of this name: ${local.name}`);
            return types.importDeclaration(
              [types.importSpecifier(local, types.identifier(found.name))],
              types.stringLiteral(`@/${found.module}`),
            );
          }),
      );
    },
  },
});
