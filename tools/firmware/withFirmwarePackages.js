const { readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { withBundledFiles } = require('../native/withBundledFiles');

const PACKAGES = 'public/firmware';

/** Phone builds hold the packages with which they update devices. */
module.exports = (config) =>
  withBundledFiles(config, (root) =>
    readdirSync(join(root, PACKAGES)).map((name) => [name, readFileSync(join(root, PACKAGES, name))]),
  );
