import Color from 'color';
import type { Theme } from '../theme/Theme';
import type { TokenTable } from '../tokens/TokenTable';

export type TextColorRole = 'primary' | 'secondary' | 'hint' | 'disabled' | 'error';

const known = new WeakMap<TokenTable, Readonly<Record<TextColorRole, string>>>();

/** The colour of each text role. */
export function textColors({ tokens }: Theme): Readonly<Record<TextColorRole, string>> {
  const made = known.get(tokens);
  if (made) return made;
  const primary = tokens['md.sys.color.on-surface'];
  const faded = (opacity: number) => Color(primary).alpha(opacity).hexa();
  const colors = {
    primary,
    // Not on-surface-variant: the dark "next" theme has it too dim to read a text in.
    secondary: faded(0.74),
    hint: faded(0.6),
    disabled: tokens['md.custom.color.on-surface.content.disabled'],
    error: tokens['md.sys.color.error'],
  };
  known.set(tokens, colors);
  return colors;
}
