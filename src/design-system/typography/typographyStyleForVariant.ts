/*
 * Builds text styles from the type scale, the text colours and the font family, and keeps each one
 * for later calls. Equal arguments with the same map of styles thus give the same object.
 * Importing this module also runs `textFont`, which in the browser starts loading the font.
 */
import { StyleSheet, type TextStyle } from 'react-native';
import type { Theme } from '../theme/Theme';
import { fromTokens } from '../tokens/fromTokens';
import { type TextColorRole, textColors } from './textColors';
import './textFont';
import { textFontFamily } from './textFontFamily';
import { type TypeScaleName, typeScale } from './typeScale';

type TypographyStyle = ReturnType<typeof makeStyle>;

const stylesFromTokens = fromTokens(() => new Map<string, TypographyStyle>());

/** The style of a text, also for fields and animated texts, which `Typography` can't draw. */
export function typographyStyleForVariant(
  theme: Theme,
  variant: TypeScaleName,
  align: TextStyle['textAlign'] = 'auto',
  textColor: TextColorRole = 'primary',
  withLineHeight = true,
): TypographyStyle {
  const styles = stylesFromTokens(theme.tokens);
  // A key looks like "bodyMedium,auto,primary,true". It doesn't name the theme, so styles of
  // different tokens must not share a map.
  const key = [variant, align, textColor, withLineHeight].join();
  const known = styles.get(key);
  if (known) return known;
  const style = makeStyle(theme, variant, align, textColor, withLineHeight);
  styles.set(key, style);
  return style;
}

function makeStyle(
  theme: Theme,
  variant: TypeScaleName,
  textAlign: TextStyle['textAlign'],
  textColor: TextColorRole,
  withLineHeight: boolean,
) {
  // Line height is split off so that it can be absent from the style, which leaves it to the font.
  const { lineHeight, ...font } = typeScale[variant];
  const style = {
    ...font,
    ...(withLineHeight && { lineHeight }),
    fontFamily: textFontFamily,
    textAlign,
    color: textColors(theme)[textColor],
  };
  return StyleSheet.create({ style }).style;
}
