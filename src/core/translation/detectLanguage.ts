/** A language that the phone prefers, as the system reports it. */
export interface PreferredLocale {
  languageCode?: string | null;
  /** BCP 47, such as "zh-Hant-TW". */
  languageTag: string;
}

/** The first of the user's languages that the app speaks, else English. */
export function detectLanguage(locales: readonly PreferredLocale[], supported: readonly string[]): string {
  for (const { languageCode, languageTag } of locales) {
    if (languageCode && supported.includes(languageCode)) return languageCode;
    if (languageCode === 'zh') {
      const chinese = chineseByScript(languageTag);
      return supported.includes(chinese) ? chinese : 'en';
    }
  }
  return 'en';
}

function chineseByScript(tag: string): string {
  if (tag.startsWith('zh-Hant')) return 'zh-TW';
  if (tag.startsWith('zh-Hans')) return 'zh-CN';
  return 'en';
}
