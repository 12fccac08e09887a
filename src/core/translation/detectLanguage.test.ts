/*
 * Checks which catalogue is chosen for a phone's ordered list of languages, Chinese scripts and
 * the fallback to English included.
 */
import { expect, test } from 'vitest';
import { detectLanguage } from './detectLanguage';

const SUPPORTED = ['en', 'de', 'nb', 'pt', 'sv', 'zh-CN', 'zh-TW'];

// The order of the tags decides. Chinese ends the search even without a known script: "zh-CN"
// names none, so English wins and "de-DE" is never looked at.
test.each([
  [['de-CH', 'en-GB'], 'de'],
  [['th-TH', 'pt-PT', 'de-DE'], 'pt'],
  [['no', 'sv-SE'], 'sv'],
  [['nn-NO'], 'en'],
  [['th-TH', 'zh-Hans-CN'], 'zh-CN'],
  [['zh-Hant-HK', 'de-DE'], 'zh-TW'],
  [['zh-CN', 'de-DE'], 'en'],
  [['en-US', 'zh-Hans-CN'], 'en'],
  [[], 'en'],
])('the languages %j give %s', (tags, expected) => {
  // The code is the tag's first part: "zh-Hant-HK" gives "zh".
  const locales = tags.map((languageTag) => ({ languageTag, languageCode: languageTag.split('-')[0] }));
  expect(detectLanguage(locales, SUPPORTED)).toBe(expected);
});

test('a locale without a language is skipped', () => {
  const locales = [
    { languageCode: null, languageTag: 'und' },
    { languageCode: 'de', languageTag: 'de' },
  ];
  expect(detectLanguage(locales, SUPPORTED)).toBe('de');
});

test('without a Chinese catalogue, Chinese phones speak English', () => {
  expect(detectLanguage([{ languageCode: 'zh', languageTag: 'zh-Hans-CN' }], ['en'])).toBe('en');
});
