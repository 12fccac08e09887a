/*
 * Checks where answerAddress puts an answer and which addresses it refuses.
 */
import { expect, test } from 'vitest';
import { answerAddress } from './answerAddress';

test.each([
  ['https://assistant.example/linked', 'https://assistant.example/linked?code=a%26b'],
  ['assistant://linked?vendor=linvo', 'assistant://linked?vendor=linvo&code=a%26b'],
])('the answer to %s goes to %s', (address, answer) => {
  // The ampersand within the code becomes %26, or it would begin another parameter.
  expect(answerAddress(address, { code: 'a&b' })).toBe(answer);
});

// Neither a leading blank nor capitals may hide a scheme.
test.each(['javascript:alert(1)//', ' JavaScript:alert(1)', 'data:text/html,', 'file:///sdcard/'])(
  'no answer goes to %s',
  (address) => {
    expect(() => answerAddress(address, { code: 'a' })).toThrow();
  },
);
