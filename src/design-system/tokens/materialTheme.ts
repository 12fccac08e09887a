import { argbFromHex, themeFromSourceColor } from '@material/material-color-utilities';

type CustomColors = Parameters<typeof themeFromSourceColor>[1];

/** The tonal palettes and colour schemes that belong to a source colour such as "#D6153E". */
export function materialTheme(source: string, customColors: CustomColors = []) {
  return themeFromSourceColor(argbFromHex(source), customColors);
}
