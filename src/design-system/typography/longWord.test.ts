/*
 * Checks which word of a label counts as long, and how a fit develops from one layout to the next.
 * Each fit is handed on as the known one, as the state of a text would be. `toBe` compares
 * identity, since the same object means no change.
 */
import { expect, test } from 'vitest';
import { fitWord, longWordOf, type WordFit } from './longWord';

test.each([
  ['Experteneinstellungen aktivieren', 1, 'Experteneinstellungen'],
  ['Выключено', 1, undefined],
  ['Выключено', 1.5, 'Выключено'],
  ['EnOcean-Schalter', 1, undefined],
  ['設定を変更すると、すべてのデバイスに適用されます', 2, undefined],
  [`Eine Erklärung zur Datenschutzgrundverordnung ${'und mehr '.repeat(5)}`, 2, undefined],
])('%s at letters of %d', (text, fontScale, word) => {
  expect(longWordOf(text, fontScale)).toBe(word);
});

test('a word shrinks until it fits, stays so, and grows with its room', () => {
  const usual: WordFit = { room: 0, size: 1 };
  expect(fitWord(usual, 200, 230, 0.5)).toBe(usual);
  // The size is (200 - 2) / 250 = 0.792, which shows the word 198 wide.
  const small = fitWord(usual, 250, 200, 0.5);
  const shown = 250 * small.size;
  expect(shown).toBeLessThan(200);
  expect(shown).toBeGreaterThan(195);
  // The text is now as wide as that word.
  expect(fitWord(small, 250, Math.round(shown), 0.5)).toBe(small);
  expect(fitWord(small, 250, 400, 0.5).size).toBe(1);
  // It would need 198 / 500 = 0.396, below the smallest size, so the letters stay large.
  expect(fitWord(usual, 500, 200, 0.5)).toBe(usual);
});
