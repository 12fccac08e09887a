const { existsSync, readdirSync, readFileSync } = require('node:fs');
const { join } = require('node:path');
const { default: withExpoLocalization } = require('expo-localization/app.plugin.js');

/** Phones name the Chinese languages by their scripts. */
const SYSTEM_NAMES = { 'zh-CN': 'zh-Hans', 'zh-TW': 'zh-Hant' };

/**
 * Tells the phone in which languages the app speaks, and gives it the sentences in which it asks for permissions. Each
 * language keeps its own in `phone.json`; English has them in the settings of the app.
 */
module.exports = (config) => {
  const folder = join(__dirname, '../../src/i18n');
  const textsOf = (code) => join(folder, code, 'phone.json');
  const codes = readdirSync(folder).filter((code) => existsSync(textsOf(code)));
  config.locales = Object.fromEntries(
    codes.map((code) => [
      SYSTEM_NAMES[code] ?? code,
      { ios: JSON.parse(readFileSync(textsOf(code), 'utf8')) },
    ]),
  );
  const supportedLocales = ['en', ...Object.keys(config.locales)];
  return withExpoLocalization(config, { supportsRTL: false, supportedLocales });
};
