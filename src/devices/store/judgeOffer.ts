/** How much a device that offers itself to networks is like one of this network. */
export type Likeness =
  /** The search before has found this very one. */
  | 'found'
  /** It shows the UUID, and the phone knows no other radio as the device. */
  | 'known'
  /** It shows what others can show as well: the last digits of the address, or the UUID from another radio. */
  | 'alike'
  | 'none';

/** All that tells whether it is that device. */
export interface Signs {
  likeness: Likeness;
  isOtherRadio: boolean;
  /** Whether the device is silent under its key; unknown until it has been called. */
  hasLeft: boolean | undefined;
  /** Another radio shows the same UUID. */
  isCopied: boolean;
  /** Nobody else offers itself in the place of the device. */
  isAlone: boolean;
  /** What the owner has said. */
  answer: boolean | undefined;
}

export type Verdict = 'take it' | 'call the device' | 'ask the owner' | 'leave it';

/** Milliseconds in which a device that still belongs to the network, or another one with the same UUID, would be heard. */
export const TIME_FOR_OTHERS = 2000;
/** The same for a second device with the same digits. */
const TIME_TO_LISTEN = 5000;

/** The first line that fits decides, once the search has lasted for so many milliseconds. */
const RULES: readonly [fits: (signs: Signs) => boolean, verdict: Verdict, after: number][] = [
  [({ likeness }) => likeness === 'none', 'leave it', 0],
  [({ hasLeft }) => hasLeft === undefined, 'call the device', 0],
  [({ hasLeft }) => !hasLeft, 'leave it', 0],
  [({ likeness, isCopied }) => likeness !== 'alike' && isCopied, 'leave it', 0],
  [({ likeness }) => likeness === 'found', 'take it', 0],
  [({ likeness }) => likeness === 'known', 'take it', TIME_FOR_OTHERS],
  [({ answer, isAlone }) => answer === true && isAlone, 'take it', TIME_TO_LISTEN],
  // Beside another one, which may be the device, nobody could tell who is meant.
  [
    ({ answer, isAlone, isOtherRadio }) => answer === undefined && (isAlone || !isOtherRadio),
    'ask the owner',
    TIME_FOR_OTHERS,
  ],
  [() => true, 'leave it', 0],
];

export function judgeOffer(signs: Signs, duration: number): Verdict {
  const [, verdict, after] = RULES.find(([fits]) => fits(signs))!;
  return duration >= after ? verdict : 'leave it';
}
