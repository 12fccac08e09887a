const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');

const NAMES = /^(licen[cs]e|copying)(\.(md|txt))?$/i;

/** What others have made of the app itself, by the folder that has their licences. */
const ASSETS = { 'The icons': 'assets/icons', 'The font of the texts': 'assets/fonts' };

function licenceOf(folder) {
  const { name, license = 'no licence named' } = JSON.parse(
    readFileSync(join(folder, 'package.json'), 'utf8'),
  );
  const file = readdirSync(folder).find((entry) => NAMES.test(entry));
  const text = file ? readFileSync(join(folder, file), 'utf8').trim() : `Licence: ${license.type ?? license}`;
  return { name, text };
}

/** What the makers of packages, icons and fonts ask to go along with them: each text once, below the names it is for. */
exports.licencesIn = (root) => {
  const { packages } = JSON.parse(readFileSync(join(root, 'package-lock.json'), 'utf8'));
  const names = new Map();
  const add = (name, text) => names.set(text, (names.get(text) ?? new Set()).add(name));
  for (const [path, { dev, optional }] of Object.entries(packages)) {
    // Optional ones are tools for one machine or another.
    if (!path || dev || optional) continue;
    const { name, text } = licenceOf(join(root, path));
    add(name, text);
  }
  for (const [name, folder] of Object.entries(ASSETS))
    add(name, readFileSync(join(root, folder, 'LICENSE.txt'), 'utf8').trim());
  return [...names]
    .map(([text, those]) => `${[...those].join(', ')}\n\n${text}\n`)
    .join(`\n${'-'.repeat(80)}\n\n`);
};
