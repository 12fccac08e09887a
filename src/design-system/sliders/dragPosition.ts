import { clamp } from '../utilities/clamp';

/** What the arithmetic takes the thumb for, however wide it is drawn. */
export const THUMB_WIDTH = 20;
/** The part of the track beyond which the label moves into its filled end. */
const MIN_TEXT_LIMIT = 0.7;

/** How far the thumb stands from the left end of the track. */
export function dragPosition(start: number, translation: number, trackWidth: number): number {
  'worklet';
  return clamp(start + translation, 0, trackWidth - THUMB_WIDTH);
}

/** The reported value, 0 to 1. */
export function dragFraction(position: number, trackWidth: number): number {
  'worklet';
  return position / (trackWidth - THUMB_WIDTH);
}

export function isLabelOnFilledPart(position: number, trackWidth: number): boolean {
  'worklet';
  return position > MIN_TEXT_LIMIT * trackWidth;
}
