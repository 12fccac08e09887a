/*
 * Turns a theme into the colours that the Android switch draws with, one set for a disabled switch
 * and one for a usable one. The lists are made for interpolation, so their order carries meaning.
 */
import Color from 'color';
import type { Theme } from '../theme/Theme';
import { THUMB_STATES } from './thumb';

export interface SwitchColors {
  outline: string;
  halo: string;
  icon: string;
  /** While off, while on. */
  track: string[];
  /** The thumb states that `thumb` has a colour for. */
  thumbStates: number[];
  /**
   * Pairs with `thumbStates` by position: both lists need the same length, and the states must
   * ascend.
   */
  thumb: string[];
}

/** The second one where the thumb is as dark as the first. */
const iconTokens = ['md.sys.color.on-primary-container', 'md.sys.color.primary-container'] as const;

export function switchColors({ dark, tokens }: Theme, disabled: boolean): SwitchColors {
  const thumb = Color(tokens['md.sys.color.on-primary']);
  // The icon lies on the thumb, so it takes the first token with a contrast above 3 to the thumb's
  // colour, or the first token if neither has that.
  const shared = {
    halo: tokens['md.sys.color.on-surface'],
    icon: tokens[iconTokens.find((key) => Color(tokens[key]).contrast(thumb) > 3) ?? iconTokens[0]],
  };
  // A disabled switch can't be pressed, so the states 0 and 2 are enough.
  if (disabled) {
    const container = tokens['md.custom.color.on-surface.container.disabled'];
    return {
      ...shared,
      outline: container,
      track: [tokens['md.custom.color.surface-variant.container.disabled'], container],
      thumbStates: [THUMB_STATES.unselected, THUMB_STATES.selected],
      thumb: [tokens['md.custom.color.on-surface.content.disabled'], tokens['md.sys.color.surface']],
    };
  }
  const outline = tokens[dark ? 'md.ref.palette.neutral-variant60' : 'md.ref.palette.neutral-variant50'];
  return {
    ...shared,
    outline,
    track: [tokens['md.custom.color.surface.elevation5'], tokens['md.sys.color.primary']],
    thumbStates: Object.values(THUMB_STATES),
    thumb: [
      outline,
      tokens['md.sys.color.on-surface-variant'],
      tokens['md.sys.color.on-primary'],
      tokens['md.sys.color.primary-container'],
    ],
  };
}
