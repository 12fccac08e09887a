const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const isPackage = (name) => name.endsWith('.zip');

/**
 * The names and contents of the packages with which phones update devices: those in the folder "firmware", which
 * belong to whoever builds the app, or none. With a part of them, the app would offer updates that fail.
 */
exports.packagesForPhones = (root) => {
  const folder = join(root, 'firmware');
  const own = existsSync(folder) ? readdirSync(folder).filter(isPackage) : [];
  if (own.length === 0) return [];
  const names = readdirSync(join(root, 'public/firmware')).filter(isPackage);
  const missing = names.filter((name) => !own.includes(name));
  if (missing.length > 0) throw new Error(`The folder "firmware" lacks ${missing.join(', ')}`);
  return names.map((name) => [name, readFileSync(join(folder, name))]);
};
