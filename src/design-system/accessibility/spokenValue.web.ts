/*
 * Gives browsers a slider's position and range as numbers, together with the words for it.
 */
import type { ViewProps } from 'react-native';
import type { SpokenValue } from './spokenValue';

export type { SpokenValue } from './spokenValue';

export const spokenValue = ({ now, min, max, text }: SpokenValue): ViewProps => ({
  'aria-valuemin': min,
  'aria-valuemax': max,
  'aria-valuenow': now,
  'aria-valuetext': text,
});
