const { createHash } = require('node:crypto');
const { readdirSync, readFileSync } = require('node:fs');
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

let names;

/** The module that has what the design system offers under a name. */
function placeOf(name) {
  names ??= readIndex('design-system');
  return names.get(name);
}

/** Changes with every index. The bundler keeps what the plugin has made of a module as long as that stays the same. */
function indexVersion() {
  const folder = join(source, 'design-system');
  const files = readdirSync(folder, { recursive: true }).filter((file) => /(^|[\\/])index\.ts$/.test(file));
  const hash = createHash('sha1');
  for (const file of files.sort()) hash.update(readFileSync(join(folder, file)));
  return hash.digest('hex');
}

module.exports = { placeOf, indexVersion };
