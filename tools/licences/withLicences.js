const { withBundledFiles } = require('../native/withBundledFiles');
const { licencesIn } = require('./licences');

/** Phone builds hold the licences of the packages that they are made of. */
module.exports = (config) => withBundledFiles(config, (root) => [['licences.txt', licencesIn(root)]]);
