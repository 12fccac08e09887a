/*
 * Draws an app bar from two parts that follow the same translationY: the small row with buttons
 * and title and, for "medium" and "large", the big title that collapses behind it. The row gets
 * the variant as well, because it hides its own title while a big one is to be seen.
 */
import type { ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
import type { SharedValue } from 'react-native-reanimated';
import type { AppBarVariant } from './AppBarConstants';
import { AppBarEnlarged } from './AppBarEnlarged';
import { AppBarTopSmall } from './AppBarTopSmall';

export interface AppBarProps extends ViewProps {
  variant?: AppBarVariant;
  title?: ReactNode;
  headerLeft?: ReactNode;
  headerRight?: ReactNode;
  /**
   * Counted from the content's rest, so 0 there, not the raw offset, which is negative at rest
   * with an inset.
   */
  translationY: SharedValue<number>;
  transparentLargeHeader?: boolean;
}

export function AppBar({
  variant = 'small',
  title,
  headerLeft,
  headerRight,
  translationY,
  transparentLargeHeader,
  ...viewProps
}: AppBarProps) {
  return (
    <View {...viewProps}>
      <AppBarTopSmall
        baseVariant={variant}
        translationY={translationY}
        title={title}
        headerLeft={headerLeft}
        headerRight={headerRight}
      />
      {variant === 'large' || variant === 'medium' ? (
        <AppBarEnlarged
          variant={variant}
          title={title}
          translationY={translationY}
          transparentLargeHeader={transparentLargeHeader}
        />
      ) : null}
    </View>
  );
}
