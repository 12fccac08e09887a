/*
 * Checks how the translate function comes about at import: from the phone's language, with English
 * filling the gaps or replacing a catalogue that fails to load.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { tk } from '@/i18n/tk';

/**
 * The mock below reads this when the languages are first imported. The tests therefore import
 * `translations` themselves, after this line has run.
 */
const german = vi.fn();

vi.mock('@/platform/locales', () => ({
  preferredLocales: () => [{ languageCode: 'de', languageTag: 'de-CH' }],
  setSpokenLanguage: () => {},
}));
vi.mock('@/i18n/languages', () => ({ languages: { en: vi.fn(), de: german } }));

// The language is loaded once per import, so without a reset later tests would get the first one's
// texts.
beforeEach(() => vi.resetModules());

test('speaks the language of the phone, and English where that language lacks a text', async () => {
  german.mockResolvedValue({ default: { common: { save: 'Speichern' } } });
  const t = await (await import('./translations')).default;
  expect([t(tk.common.save), t(tk.common.add)]).toEqual(['Speichern', 'Add']);
});

test.each(['https://cloud.test', undefined])('texts name the cloud of the build: %s', async (url) => {
  vi.stubEnv('EXPO_PUBLIC_CLOUD_URL', url);
  german.mockResolvedValue({ default: {} });
  const t = await (await import('./translations')).default;
  const { buildSettings } = await import('../environment/buildSettings');
  // Done before the check, so that a failing one doesn't leave the variable set.
  vi.unstubAllEnvs();
  expect(t(tk.help.webapi.description1.text)).toContain(`${buildSettings.cloudUrl}/api/core`);
});

test('speaks English when the catalogue of the language cannot be loaded', async () => {
  german.mockRejectedValue(new Error('offline'));
  const t = await (await import('./translations')).default;
  expect(t(tk.common.save)).toBe('Save');
});
