import Color from 'color';
import type { Theme } from '@/design-system';
import { customDarkColors, customLightColors } from '@/mesh/constants/customColors';

/** The paints that drawings name, as `var(--line)`, in the colours of a theme. */
export function drawingColors({ dark, tokens }: Theme) {
  const custom = dark ? customDarkColors : customLightColors;
  const surface = Color(tokens['md.sys.color.surface']);
  const line = Color(tokens['md.ref.palette.neutral-variant20']);
  return {
    /** The outline of things. */
    line: dark ? tokens['md.ref.palette.neutral-variant80'] : line.hex(),
    /** The disc that a scene stands on. */
    ground: surface.mix(Color(tokens['md.ref.palette.neutral-variant50']), dark ? 0.2 : 0.14).hex(),
    /** The front of things. */
    paper: dark ? tokens['md.ref.palette.neutral-variant30'] : tokens['md.ref.palette.neutral100'],
    /** Their sides and parts. */
    shade: tokens[dark ? 'md.ref.palette.neutral-variant40' : 'md.ref.palette.neutral-variant90'],
    accent: tokens['md.sys.color.primary'],
    onAccent: tokens['md.sys.color.on-primary'],
    /** Light, and nothing else. */
    warm: custom['md.custom.color.warm'],
    cold: custom['md.custom.color.cold'],
    good: custom['md.custom.color.emerald'],
    bad: custom['md.custom.color.red'],
  } as const;
}
