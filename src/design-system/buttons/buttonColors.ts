/*
 * Works out the container, content and border colours of a button from theme, variant and state. A
 * table maps each variant to token names, and buttonColors looks these up in the theme's tokens
 * when called, so the table itself holds no theme-dependent colours.
 */
import Color from 'color';
import type { TextStyle } from 'react-native';
import type { Theme } from '../theme/Theme';
import type { ColorTokenKey } from '../tokens/TokenTable';
import { textColors } from '../typography/textColors';

/** The last one lies on the inverse surface, as in snack bars. */
export const buttonVariants = ['elevated', 'filled', 'tonal', 'outlined', 'text', 'text-inverse'] as const;
export type ButtonVariant = (typeof buttonVariants)[number];

/**
 * A missing container means a transparent one. 'accent' is no token: it is resolved through
 * textColors.
 */
interface VariantColors {
  readonly container?: ColorTokenKey;
  readonly disabledContainer?: ColorTokenKey;
  readonly content: ColorTokenKey | 'accent';
}

const disabledContainer = 'md.custom.color.on-surface.container.disabled';

const variants: Readonly<Record<ButtonVariant, VariantColors>> = {
  elevated: { container: 'md.sys.color.surface', disabledContainer, content: 'accent' },
  filled: { container: 'md.sys.color.primary', disabledContainer, content: 'md.sys.color.on-primary' },
  tonal: {
    container: 'md.sys.color.secondary-container',
    disabledContainer,
    content: 'md.sys.color.on-secondary-container',
  },
  outlined: {
    container: 'md.sys.color.surface',
    disabledContainer: 'md.sys.color.surface',
    content: 'accent',
  },
  text: { content: 'accent' },
  'text-inverse': { content: 'md.sys.color.inverse-primary' },
};

export interface ButtonColors {
  container: string;
  /** Of label, icon, loading indicator and press feedback. */
  content: string;
  border?: string;
}

/**
 * The opacity ends up in the last two hex digits: black at 0.5 becomes #00000080.
 */
const faded = (color: string, opacity: number): string => Color(color).alpha(opacity).hexa();

/**
 * The disabled state is decided first, so `labelColor` counts only for an enabled "text" button,
 * and only as a string, since a React Native colour may also be an opaque platform value. A
 * disabled "outlined" button, for example, keeps its surface container, takes the disabled content
 * colour and gets a faded outline.
 */
export function buttonColors(
  theme: Theme,
  variant: ButtonVariant,
  disabled: boolean,
  labelColor?: TextStyle['color'],
): ButtonColors {
  const { tokens } = theme;
  // The fallback covers a variant that is not in the table at run time, which the type alone can't
  // rule out.
  const colors = variants[variant] ?? variants.text;
  const container = disabled ? colors.disabledContainer : colors.container;
  const outline = tokens['md.sys.color.outline'];
  const disabledContent =
    variant === 'text-inverse'
      ? faded(tokens['md.sys.color.inverse-on-surface'], tokens['md.custom.disabled.content.opacity'])
      : tokens['md.custom.color.on-surface.content.disabled'];
  return {
    container: container ? tokens[container] : 'transparent',
    content: disabled
      ? disabledContent
      : variant === 'text' && typeof labelColor === 'string'
        ? labelColor
        : colors.content === 'accent'
          ? textColors(theme).accent
          : tokens[colors.content],
    border:
      variant !== 'outlined'
        ? undefined
        : disabled
          ? faded(outline, tokens['md.custom.disabled.container.opacity'])
          : outline,
  };
}
