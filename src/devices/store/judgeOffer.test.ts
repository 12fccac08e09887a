/*
 * Builds the combinations of signs, runs them all through judgeOffer, and looks at those that got
 * a given verdict. That turns the rules round: instead of single cases, the tests state what must
 * be true of whatever was taken or asked about.
 */
import { expect, test } from 'vitest';
import { judgeOffer, type Likeness, type Signs } from './judgeOffer';

const LIKENESSES: readonly Likeness[] = ['found', 'known', 'alike', 'none'];
const YES_OR_NO = [true, false];
const PERHAPS = [...YES_OR_NO, undefined];

/**
 * 4 likenesses × 3 × 3 × 2 × 3 pairs of others make 216 cases.
 */
const everything: Signs[] = LIKENESSES.flatMap((likeness) =>
  PERHAPS.flatMap((hasLeft) =>
    PERHAPS.flatMap((answer) =>
      YES_OR_NO.flatMap((isOtherRadio) =>
        // Whoever is alone isn't copied.
        [
          { isAlone: true, isCopied: false },
          { isAlone: false, isCopied: false },
          { isAlone: false, isCopied: true },
        ].map((others) => ({ likeness, hasLeft, answer, isOtherRadio, ...others })),
      ),
    ),
  ),
);

const judged = (verdict: string, duration: number) =>
  everything.filter((signs) => judgeOffer(signs, duration) === verdict);

test('whatever else fits, nobody is taken for a device that is at work, copied, or in doubt', () => {
  // A minute exceeds the waiting time of every rule, so the signs alone decide.
  const taken = judged('take it', 60_000);
  expect(new Set(taken.map(({ likeness }) => likeness))).toEqual(new Set(['found', 'known', 'alike']));
  for (const { likeness, hasLeft, answer, isAlone, isCopied } of taken) {
    expect([hasLeft, isCopied]).toEqual([true, false]);
    if (likeness === 'alike') expect([answer, isAlone]).toEqual([true, true]);
  }
  // At the start only a device found before may be taken; the others must wait.
  expect(new Set(judged('take it', 0).map(({ likeness }) => likeness))).toEqual(new Set(['found']));
});

test('the owner is asked once, and only of a device that has left and that nothing else tells', () => {
  const asked = judged('ask the owner', 60_000);
  // Without this, the loop would pass on an empty list.
  expect(asked).not.toEqual([]);
  for (const signs of asked)
    expect(signs).toMatchObject({ likeness: 'alike', hasLeft: true, answer: undefined });
  expect(judged('ask the owner', 0)).toEqual([]);
});
