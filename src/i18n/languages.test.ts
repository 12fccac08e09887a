/*
 * Checks each language catalogue against the English one, so that a translation can't lose a text,
 * a variable or needed markup unnoticed. The nested catalogues are flattened into pairs of dotted
 * key and text; English becomes a map that is built once, and describe.each loads the languages in
 * turn and runs the same tests on their pairs. The key patterns near the top decide which rule
 * applies to which text, so a renamed key can silently move a text under another rule. English
 * runs through the tests too, except where comparing it with itself makes no sense.
 */
import { readFileSync } from 'node:fs';
import { describe, expect, test } from 'vitest';
import en from './en';
import { languages } from './languages';

type Node = { readonly [name: string]: string | Node };

/**
 * Walks the tree depth first and joins the names with dots: { a: { b: 'x' } } gives [['a.b',
 * 'x']]. The path handed down already ends in a dot, so the name can simply be appended.
 */
function textsOf(node: Node, path = ''): [key: string, text: string][] {
  // A leaf that is no string, such as a number, would have no entries of its own and drop out of
  // the tests without an error.
  return Object.entries(node).flatMap(([name, value]) =>
    typeof value === 'string' ? [[path + name, value]] : textsOf(value, `${path}${name}.`),
  );
}

const english = new Map(textsOf(en));

/** These are drawn with the markdown view, two texts of the registration with a link, all others as they are. */
const isMarkdown = (key: string) => /^(changelog\.v|help\..+\.text$)/.test(key);
/**
 * Anchored at the end as well, so that neighbours like cloud.registration.terms_title stay plain
 * text.
 */
const hasLink = (key: string) => /^cloud\.registration\.(terms|privacy)$/.test(key);

/** Users find these texts as names, in fields and in stored networks. */
const isName = (key: string) => /^(data|group_management\.(preset|default|scene\.default))\./.test(key);

/**
 * Kept by hand: a room that is new in the presets has to be added here, or the check for distinct
 * names passes it over.
 */
const ROOMS = [
  'livingroom',
  'kitchen',
  'bedroom',
  'dressingroom',
  'deskroom',
  'bathroom',
  'balcony',
  'diningroom',
  'fitnessroom',
  'garage',
  'gazebo',
  'laundryroom',
  'nursery',
  'toilet',
  'warehouse',
] as const;

/** How many pictures the app brings for a help page. */
const PICTURES: Partial<Record<string, number>> = {
  'help.device.zentrio.description1.text': 4,
  'help.device.remote.description1.text': 3,
  'help.device.remote_eco.description1.text': 1,
};

/** Their sentences may do without the name. */
const mayLackVariables = (key: string) => /^(device_update|provisioning)\.title$/.test(key);

/** Developers alone see these. */
const mayBeEnglish = (key: string) => key.startsWith('internal.');

/**
 * Sorted, because word order differs between languages: a text with b before a still gives ['a',
 * 'b']. The empty default serves keys that English lacks, so an extra text may not use variables.
 */
const variables = (text = '') => [...text.matchAll(/{{\s*(\w+)\s*}}/g)].map(([, name]) => name).sort();
/**
 * Reduces each line to its marker: a heading gives '## ', a bullet '- ', and a plain or blank line
 * ''. An indented bullet counts as plain, since the pattern looks at the very start of the line.
 */
const lineKinds = (text = '') => text.split('\n').map((line) => /^(#+ |- )?/.exec(line)?.[0]);
/**
 * Four words of two or more Latin letters make a sentence. 'Amazon Alexa' has two and may
 * therefore be the same in every language.
 */
const isSentence = (text = '') => (text.match(/[a-z]{2,}/gi)?.length ?? 0) >= 4;

describe.each(Object.entries(languages))('the catalogue %s', async (code, load) => {
  // The catalogue has to be loaded before the tests are declared, which is why the describe
  // callback is async.
  const { default: catalogue } = await load();
  const texts = textsOf(catalogue as Node);

  test('has every text, and none is empty', () => {
    // Blank texts are left out of the set, so one comparison finds both missing and empty ones.
    // Keys that English lacks go unreported here.
    const keys = new Set(texts.filter(([, text]) => text.trim() !== '').map(([key]) => key));
    expect([...english.keys()].filter((key) => !keys.has(key))).toEqual([]);
  });

  test('leaves no sentence in English', () => {
    const same = texts.filter(([key, text]) => isSentence(text) && text === english.get(key));
    // English equals itself in every sentence, hence the exception.
    if (code !== 'en') expect(same.filter(([key]) => !mayBeEnglish(key))).toEqual([]);
  });

  test('keeps the variables of each text, and no other braces', () => {
    for (const [key, text] of texts) {
      // As a set, so that a translation may name a variable twice where English names it once.
      const names = [...new Set(variables(text))];
      const expected = [...new Set(variables(english.get(key)))];
      // The exempt titles may drop their variables altogether, but once they use one, the full set
      // has to match.
      if (names.length > 0 || !mayLackVariables(key)) expect(names, key).toEqual(expected);
      // With the well-formed placeholders cut out, a brace that remains means a broken one, such
      // as {count} or {{count}.
      expect(text.replaceAll(/{{\s*\w+\s*}}/g, ''), key).not.toMatch(/[{}]/);
    }
  });

  test('uses markup only where it is drawn', () => {
    for (const [key, text] of texts) {
      // Exactly one link with some text in it; words may stand before and after it.
      if (hasLink(key)) expect(text, key).toMatch(/^[^<]*<l>[^<]+<\/l>[^<]*$/);
      else expect(text, key).not.toMatch(/<\/?\w+>/);
      // The m flag lets ^ match at each line start, so a heading in the middle of a longer text is
      // found too.
      if (!isMarkdown(key)) expect(text, key).not.toMatch(/\*\*|^#|local:/m);
      if (isMarkdown(key) || hasLink(key)) expect(variables(text), key).toEqual([]);
    }
  });

  test('names only pictures that the help page has', () => {
    for (const [key, text] of texts) {
      for (const [, picture] of text.matchAll(/local:\/\/img(\d+)/g)) {
        // Pages without an entry in PICTURES count as having 0, so img1 in one of them fails.
        expect(Number(picture), key).toBeLessThanOrEqual(PICTURES[key] ?? 0);
      }
    }
  });

  test('has the changes of every version', () => {
    for (const [key, text] of texts.filter(([name]) => name.startsWith('changelog.v'))) {
      // Only the shape is compared, not the wording: a heading with two bullets in English needs
      // ['## ', '- ', '- '] here, in that order.
      expect(lineKinds(text), key).toEqual(lineKinds(english.get(key)));
    }
  });

  test('has names without blanks at their ends, and another one for each room', () => {
    expect(texts.filter(([key, text]) => isName(key) && text !== text.trim())).toEqual([]);
    const rooms = ROOMS.map((room) => catalogue.group_management?.preset?.[room]);
    // Two rooms with the same name fall together in the set, leaving 14 instead of 15. Rooms
    // without a name are undefined and fall together likewise.
    expect(new Set(rooms).size).toBe(ROOMS.length);
  });

  test.skipIf(code === 'en')('says why the phone is asked for permissions', () => {
    // The path is relative, so the tests have to run from the project's root. Since toEqual
    // compares the whole object, a further key in phone.json fails just as a missing one does.
    expect(JSON.parse(readFileSync(`src/i18n/${code}/phone.json`, 'utf8'))).toEqual({
      NSBluetoothAlwaysUsageDescription: expect.stringContaining('Linvo Mesh'),
      NSCameraUsageDescription: expect.stringContaining('Linvo Mesh'),
      NSLocationWhenInUseUsageDescription: expect.stringContaining('Linvo Mesh'),
      NSMicrophoneUsageDescription: expect.stringContaining('Linvo Mesh'),
    });
  });
});
