import Color from 'color';
import { fromTokens, type Theme } from '@/design-system';
import { customDarkColors, customLightColors } from '@/mesh/constants/customColors';

const luminosity = (color: string) => Color(color).luminosity();

/** The paints that drawings name, as in `var(--line)`. */
const colorsFromTokens = fromTokens((tokens) => {
  const background = tokens['md.sys.color.background'];
  const dark = luminosity(background) < luminosity(tokens['md.sys.color.on-background']);
  const custom = dark ? customDarkColors : customLightColors;
  return {
    /** The outline of things. */
    line: tokens[dark ? 'md.ref.palette.neutral-variant80' : 'md.ref.palette.neutral-variant20'],
    /** The front of things, and their parts. */
    paper: tokens[dark ? 'md.ref.palette.neutral-variant30' : 'md.ref.palette.neutral100'],
    shade: tokens[dark ? 'md.ref.palette.neutral-variant40' : 'md.ref.palette.neutral-variant90'],
    /** The disc behind a scene, and the page behind that. */
    ground: Color(background)
      .mix(Color(tokens['md.ref.palette.neutral-variant50']), dark ? 0.18 : 0.12)
      .hex(),
    back: background,
    accent: tokens['md.sys.color.primary'],
    onAccent: tokens['md.sys.color.on-primary'],
    /** Light and nothing else. */
    warm: custom['md.custom.color.warm'],
    cold: custom['md.custom.color.cold'],
    /** Coloured light. */
    red: custom['md.custom.color.red'],
    orange: custom['md.custom.color.orange'],
    yellow: custom['md.custom.color.yellow'],
    lime: custom['md.custom.color.lime'],
    turquoise: custom['md.custom.color.turquoise'],
    blue: custom['md.custom.color.blue'],
    purple: custom['md.custom.color.purple'],
    pink: custom['md.custom.color.pink'],
    /** How things went, and the sign on it. */
    good: custom['md.custom.color.emerald'],
    bad: custom['md.custom.color.red'],
    mark: tokens[dark ? 'md.ref.palette.neutral10' : 'md.ref.palette.neutral100'],
  };
});

export const drawingColors = ({ tokens }: Theme): Readonly<Record<string, string>> =>
  colorsFromTokens(tokens);
