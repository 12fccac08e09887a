/**
 * Writes the app's licences to the file named on the command line.
 */
const { writeFileSync } = require('node:fs');
const { resolve } = require('node:path');
const { licencesIn } = require('./licences');

// node tools/licences/write.js dist/licences.txt
writeFileSync(process.argv[2], licencesIn(resolve(__dirname, '../..')));
