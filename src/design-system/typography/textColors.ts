import Color from 'color';
import type { Theme } from '../theme/Theme';
import { fromTokens } from '../tokens/fromTokens';

export type TextColorRole = 'primary' | 'secondary' | 'hint' | 'disabled' | 'error' | 'accent';

// The light "next" theme has an accent that is made for buttons and too pale for their texts.
const accents = ['md.sys.color.primary', 'md.ref.palette.primary50', 'md.ref.palette.primary40'] as const;

const colorsFromTokens = fromTokens((tokens): Readonly<Record<TextColorRole, string>> => {
  const primary = tokens['md.sys.color.on-surface'];
  const faded = (opacity: number) => Color(primary).alpha(opacity).hexa();
  const bar = Color(tokens['md.custom.color.surface.elevation1']);
  const accent = accents.find((key) => Color(tokens[key]).contrast(bar) > 4.5) ?? accents[0];
  return {
    primary,
    // Not on-surface-variant: the dark "next" theme has it too dim to read a text in.
    secondary: faded(0.74),
    hint: faded(0.6),
    disabled: tokens['md.custom.color.on-surface.content.disabled'],
    error: tokens['md.sys.color.error'],
    accent: tokens[accent],
  };
});

/** The colour of each text role. */
export const textColors = ({ tokens }: Theme) => colorsFromTokens(tokens);
