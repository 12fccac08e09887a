/**
 * Stores tell builds apart by this number, and take none that isn't higher than the last. Each version has a hundred:
 * 2.1.6 begins with 2010600.
 */
module.exports = (config) => {
  const [major, minor, patch] = config.version.split('.');
  const { BUILD_NUMBER = ((+major * 100 + +minor) * 100 + +patch) * 100 } = process.env;
  if (!/^[1-9]\d{0,8}$/.test(BUILD_NUMBER))
    throw new Error(`BUILD_NUMBER is no whole number: ${BUILD_NUMBER}`);
  config.android.versionCode = Number(BUILD_NUMBER);
  config.ios.buildNumber = String(BUILD_NUMBER);
  return config;
};
