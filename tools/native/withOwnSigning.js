const { withAppBuildGradle } = require('expo/config-plugins');

const DEBUG = 'signingConfig signingConfigs.debug';
const RELEASE = `release {
            storeFile System.getenv('ANDROID_KEYSTORE') ? rootDir.parentFile.toPath().resolve(System.getenv('ANDROID_KEYSTORE')).toFile() : null
            storePassword System.getenv('ANDROID_KEYSTORE_PASSWORD')
            keyAlias System.getenv('ANDROID_KEY_ALIAS')
            keyPassword System.getenv('ANDROID_KEY_PASSWORD') ?: System.getenv('ANDROID_KEYSTORE_PASSWORD')
        }`;

/**
 * Signs what is handed to others with a key of one's own. The template takes the key of debug builds, which everybody
 * has: anybody could bring phones an update of the app. Without a keystore, a release build fails.
 */
module.exports = (config) =>
  withAppBuildGradle(config, (config) => {
    if (config.modResults.contents.includes(RELEASE)) return config;
    const [before, after] = config.modResults.contents.split(/(?<=buildTypes \{[\s\S]*?release \{)/);
    if (!after?.includes(DEBUG) || !before.includes('signingConfigs {'))
      throw new Error('The Android template signs in another way than it did');
    config.modResults.contents =
      before.replace('signingConfigs {', `signingConfigs {\n        ${RELEASE}`) +
      after.replace(DEBUG, 'signingConfig signingConfigs.release');
    return config;
  });
