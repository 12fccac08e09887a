/*
 * Draws text from a shared value in the typography of the theme, so the words can change without
 * React rendering again. Only the text is animated; variant, colour and alignment are ordinary
 * props.
 */
import type { ComponentProps } from 'react';
import type { SharedValue } from 'react-native-reanimated';
import { ReText, type Typography, typographyStyleForVariant, useTheme } from '@/design-system';

interface AnimatedTypographyProps
  extends Omit<ComponentProps<typeof Typography>, 'children' | 'preventWrapSingleWord'> {
  /** The text, which may change without a new drawing. */
  animatedText: SharedValue<string>;
}

export function AnimatedTypography({
  variant = 'bodyMedium',
  textColor = 'primary',
  align,
  ignoreLineHeight = false,
  animatedText,
  style,
  ...textProps
}: AnimatedTypographyProps) {
  // The caller's style follows this one in the list and so wins.
  const ownStyle = typographyStyleForVariant(useTheme(), variant, align, textColor, !ignoreLineHeight);
  return <ReText text={animatedText} style={[ownStyle, style]} {...textProps} />;
}
