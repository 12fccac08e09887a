import type { TextStyle } from 'react-native';
import type { Theme } from '../theme/Theme';
import { type TextColorRole, textColors } from './textColors';
import './textFont';
import { textFontFamily } from './textFontFamily';
import { type TypeScaleName, typeScale } from './typeScale';

/** The style of a text, also for fields and animated texts, which `Typography` can't draw. */
export function typographyStyleForVariant(
  theme: Theme,
  variant: TypeScaleName,
  align: TextStyle['textAlign'] = 'auto',
  textColor: TextColorRole = 'primary',
) {
  return {
    ...typeScale[variant],
    fontFamily: textFontFamily,
    textAlign: align,
    color: textColors(theme)[textColor],
  } satisfies TextStyle;
}
