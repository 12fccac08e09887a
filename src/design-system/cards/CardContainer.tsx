/*
 * Wraps its children in a TouchableElevation with the theme's corner radius and background, and
 * stacks them vertically. Other cards in this folder build on it and pass their size through
 * `style`.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { TouchableElevation } from '../elevation/TouchableElevation';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { VStack } from '../utilities/Stack';

export interface CardContainerProps {
  elevation?: number;
  /** The elevation while pressed, on Android. */
  touchElevation?: number;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/**
 * Given to the content only: on iOS a view that hides its overflow cuts off its own shadow too.
 */
const clipped = createViewStyle({ overflow: 'hidden' });

/** The raised shell of a card. */
export function CardContainer({
  elevation = 8,
  touchElevation = 12,
  onPress,
  style,
  children,
}: CardContainerProps) {
  const { tokens } = useTheme();
  const background = { backgroundColor: tokens['md.sys.color.background'] };
  // `style` goes to both the outer view and the content, so a fixed size such as 280 by 130 holds
  // for both. It comes last and can replace the background.
  return (
    <TouchableElevation
      elevation={elevation}
      touchElevation={touchElevation}
      onPress={onPress}
      style={[{ borderRadius: tokens['md.sys.shape.corner.medium'] }, background, style]}
      contentStyle={[background, clipped, style]}
    >
      <VStack>{children}</VStack>
    </TouchableElevation>
  );
}
CardContainer.displayName = 'CardContainer';
