const { withBundledFiles } = require('../native/withBundledFiles');
const { packagesForPhones } = require('./packagesForPhones');

/** Phone builds hold the packages with which they update devices, if there are any. */
module.exports = (config) => withBundledFiles(config, packagesForPhones);
