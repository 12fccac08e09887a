import { clamp } from '../utilities/clamp';

export const THUMB_WIDTH = 20;

/** Both from 0 to 1. */
export interface StripColor {
  hue: number;
  saturation: number;
}

/** The colour under a finger: hue from left to right, saturation from the bottom to the top. */
export function stripColor(x: number, y: number, width: number, height: number): StripColor {
  'worklet';
  const place = (touch: number, length: number) =>
    clamp((touch - THUMB_WIDTH / 2) / (length - THUMB_WIDTH), 0, 1);
  return { hue: place(x, width), saturation: 1 - place(y, height) };
}
