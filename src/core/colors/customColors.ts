/**
 * Holds the app's own colours as hex values, once for light and once for dark, under the same
 * token names. The light table is the source of those names: the token type is drawn from its
 * keys, and the dark table and the scene palette are checked against it.
 */
export const customLightColors = {
  'md.custom.color.warm': '#FFC221',
  'md.custom.color.cold': '#61DAFF',
  'md.custom.color.background-active': '#B59830',
  'md.custom.color.red': '#CF3737',
  'md.custom.color.orange': '#CF8937',
  'md.custom.color.yellow': '#CFAD37',
  'md.custom.color.lime': '#80CF37',
  'md.custom.color.emerald': '#37CF97',
  'md.custom.color.turquoise': '#37CFC5',
  'md.custom.color.blue': '#3773CF',
  'md.custom.color.purple': '#7137CF',
  'md.custom.color.pink': '#CF37C9',
  'md.custom.color.gray': '#343739',
};
/**
 * Adding or removing a key above changes this union, so the compiler then points at a dark table
 * or palette that no longer matches.
 */
export type CustomColorToken = keyof typeof customLightColors;

/**
 * Record demands a value for every token, even where both themes share one, as gray does.
 */
export const customDarkColors: Record<CustomColorToken, string> = {
  'md.custom.color.warm': '#FFCD49',
  'md.custom.color.cold': '#8DE4FF',
  'md.custom.color.background-active': '#B59830',
  'md.custom.color.red': '#DA7373',
  'md.custom.color.orange': '#DAAB73',
  'md.custom.color.yellow': '#DAC373',
  'md.custom.color.lime': '#94DA73',
  'md.custom.color.emerald': '#73DAA2',
  'md.custom.color.turquoise': '#73DAD4',
  'md.custom.color.blue': '#739CDA',
  'md.custom.color.purple': '#9A73DA',
  'md.custom.color.pink': '#DA73D6',
  'md.custom.color.gray': '#343739',
};

/** What the user can give a scene; a new scene takes the first that no other scene has. */
export const sceneColors: CustomColorToken[] = [
  'md.custom.color.gray',
  'md.custom.color.red',
  'md.custom.color.orange',
  'md.custom.color.yellow',
  'md.custom.color.lime',
  'md.custom.color.emerald',
  'md.custom.color.turquoise',
  'md.custom.color.blue',
  'md.custom.color.purple',
  'md.custom.color.pink',
];
