import type { ViewProps } from 'react-native';

/** Where a slider stands, for those who don't see it. */
export interface SpokenValue {
  now: number;
  min: number;
  max: number;
  /** The value as people read it, such as "27 %". */
  text: string;
}

/** Phones would read numbers as a share of the range, and without their fractions, so they get the words alone. */
export const spokenValue = ({ text }: SpokenValue): ViewProps => ({ 'aria-valuetext': text });
