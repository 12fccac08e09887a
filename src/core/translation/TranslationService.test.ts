/*
 * Checks the translation service against the real English catalogue: its state before the start,
 * the keys, the filling in of values and the recognition of preset names. The tests share one
 * service, which is started once before them, and expect it to speak English. Some checks are made
 * by the type checker, not at run time.
 */
import { Effect } from 'effect';
import { beforeAll, expect, test } from 'vitest';
import en from '@/i18n/en';
import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import { dynamicText, type TranslatedText } from './TranslatedText';
import { type DeviceTypes, TranslationService } from './TranslationService';

/**
 * The constructor demands this, but no text tested here depends on a device type.
 */
const noTypes: DeviceTypes = {
  kindOf: () => 'other',
  getLocalizedDeviceDefaultName: () => dynamicText('Device'),
};
const service = new TranslationService(noTypes);

beforeAll(() => Effect.runPromise(service.init()));

test('before the service has started, every text is empty', () => {
  // The shared service has already started by now, so this takes a fresh one whose `init` is never
  // called.
  const early = new TranslationService(noTypes);
  expect(early.roomDefaultNameLabel).toBe('');
  expect(early.getNameForIcon('rooms/kitchen', 'x')).toBe('');
});

test('every key of the tree leads to its own text', () => {
  type Node = { readonly [name: string]: string | Node };
  // Walks both trees in step, so a key that leads to another key's text is caught at its own name.
  const check = (keys: Node, texts: Node) => {
    for (const [name, key] of Object.entries(keys)) {
      const text = texts[name] as Node & string;
      // No values are passed, so each placeholder must come out empty. The lazy pattern removes
      // two placeholders in one text separately and keeps the words between them.
      if (typeof key !== 'string') check(key, text);
      else expect(service.translations(key as TextKey), key).toBe(text.replaceAll(/{{.+?}}/g, ''));
    }
  };
  check(tk, en);
});

test('texts take their values as they are, and stay readable without them', () => {
  const t = service.translations;
  // These would change if values were escaped, expanded as nested texts, filled in a second time
  // or read as replacement patterns.
  for (const deviceName of ['Lamp & <b>', '$t(common:add)', '{{type}}', '$&']) {
    expect(t(tk.provisioning.title, { deviceName })).toBe(`Adding ${deviceName}`);
  }
  expect(t(tk.common.input.charater_count, { count: 5, maxCount: 20 })).toBe('5 of 20 characters');
  // @ts-expect-error The text asks for a name.
  expect(t(tk.provisioning.title)).toBe('Adding ');
});

// Type checking reports an expected error that doesn't occur. The calls also run, so wrong keys
// mustn't throw either.
test('the compiler refuses whatever is no key and no translated text', () => {
  const t = service.translations;
  // @ts-expect-error There is no such key.
  t(tk.common.savee);
  // @ts-expect-error A node holds texts but is none.
  t(tk.common.input);
  // @ts-expect-error Keys come from the tree alone.
  t('common:save');
  // @ts-expect-error The variable has another name.
  t(tk.provisioning.title, { name: 'Lamp' });
  // @ts-expect-error A view that wants a translated text takes no other.
  const title: TranslatedText = 'Save';
  const key: 'common:save' = tk.common.save;
  expect([title, key]).toEqual(['Save', 'common:save']);
});

test('tells preset names from names that users typed', () => {
  // Spaces around the name are ignored, but upper and lower case count.
  expect(service.isPresetRoomText(' Kitchen ')).toBe(true);
  expect(service.isPresetRoomText('kitchen')).toBe(false);
  expect(service.isPresetRoomText('Balcony')).toBe(false);
});
