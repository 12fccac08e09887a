import { clamp } from '../utilities/clamp';

/** Width and height. */
export const THUMB_WIDTH = 21;
/** Of the track: beyond it the label stands on the other side of the thumb. */
const LABEL_TURN = 0.7;

/** Where the thumb's left edge is, with a finger at `touchX`. */
export function thumbOffset(touchX: number, trackWidth: number): number {
  'worklet';
  return clamp(touchX - THUMB_WIDTH / 2, 0, Math.max(trackWidth - THUMB_WIDTH, 0));
}

export function isLabelOnRight(offset: number, trackWidth: number): boolean {
  'worklet';
  return offset <= LABEL_TURN * trackWidth;
}
