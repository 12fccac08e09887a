/*
 * Works out the colours of a chip from its variant, its state and the caller's styles.
 * contentColors chooses token keys for icon and text, fillColor chooses the background, and
 * colorsForProps looks the keys up and lets the caller's own colours go first. A disabled chip is
 * settled before that and takes no colour from the caller.
 */
import { type ColorValue, type StyleProp, StyleSheet, type TextStyle, type ViewStyle } from 'react-native';
import type { Theme } from '../theme/Theme';
import type { ColorTokenKey } from '../tokens/TokenTable';

export type ChipVariant = 'assist' | 'filter' | 'suggestion';

export interface ChipLook {
  variant: ChipVariant;
  theme: Theme;
  disabled: boolean;
  elevated: boolean;
  active: boolean;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

export interface ChipColors {
  borderColor: string;
  /** Nothing leaves the fill to the surface. */
  backgroundColor?: string;
  iconColor: string;
  textColor: string;
  /** Of the press feedback. */
  stateColor: string;
}

interface ContentColors {
  readonly icon: ColorTokenKey;
  readonly text: ColorTokenKey;
}

const contentColors = ({ variant, active }: ChipLook): ContentColors => {
  // Being active changes the content colours of a filter chip alone; an active assist chip keeps
  // its primary icon and on-surface text.
  if (variant === 'filter') {
    const key = active ? 'md.sys.color.on-primary-container' : 'md.sys.color.on-surface-variant';
    return { icon: key, text: key };
  }
  const text = variant === 'suggestion' ? 'md.sys.color.on-surface-variant' : 'md.sys.color.on-surface';
  return { icon: 'md.sys.color.primary', text };
};

export function colorsForProps(look: ChipLook): ChipColors {
  const { tokens } = look.theme;
  const { icon, text } = contentColors(look);
  const disabledContainer = tokens['md.custom.color.on-surface.container.disabled'];
  const disabledContent = tokens['md.custom.color.on-surface.content.disabled'];
  if (look.disabled) {
    // A flat, inactive chip gets no fill when disabled, while an elevated or active one gets the
    // disabled container colour.
    return {
      borderColor: disabledContainer,
      backgroundColor: look.elevated || look.active ? disabledContainer : undefined,
      iconColor: disabledContent,
      textColor: disabledContent,
      stateColor: tokens[text],
    };
  }
  // Styles may be nested lists or absent, so they are flattened first, and the last colour in a
  // list wins. With [{ backgroundColor: 'blue' }] an active chip is blue, not primary-container.
  // The state colour follows the text token even if textStyle brings another colour.
  return {
    borderColor: tokens['md.sys.color.outline'],
    backgroundColor: ownColor(StyleSheet.flatten(look.style)?.backgroundColor) ?? fillColor(look),
    iconColor: tokens[icon],
    textColor: ownColor(StyleSheet.flatten(look.textStyle)?.color) ?? tokens[text],
    stateColor: tokens[text],
  };
}

/**
 * A ColorValue can also be a platform colour object. ChipColors holds strings, so such a value
 * gives way to the token.
 */
const ownColor = (color: ColorValue | undefined) => (typeof color === 'string' ? color : undefined);

/**
 * Active goes before elevated: a chip that is both has the primary-container fill.
 */
function fillColor({ theme: { tokens }, active, elevated }: ChipLook): string {
  if (active) return tokens['md.sys.color.primary-container'];
  return elevated ? tokens['md.sys.color.surface'] : 'transparent';
}
