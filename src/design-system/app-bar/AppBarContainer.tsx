import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { AnimatedScrollView } from '../animated/AnimatedScrollView';
import { createViewStyle } from '../utilities/createStyle';
import { AppBar } from './AppBar';
import type { AppBarVariant } from './AppBarConstants';
import { scrollViewAppBarLayout } from './scrollViewAppBarLayout';
import { restingOffset, useScrollTranslation } from './useScrollTranslation';

export interface AppBarContainerProps {
  variant?: AppBarVariant;
  title?: ReactNode;
  headerLeft?: ReactNode;
  headerRight?: ReactNode;
  testID?: string;
  /** Replace the container's own settings of the scroll view. */
  scrollViewProps?: ComponentProps<typeof AnimatedScrollView>;
  ref?: ComponentProps<typeof AnimatedScrollView>['ref'];
  children?: ReactNode;
}

const filling = createViewStyle({ flex: 1 });

/** An app bar over scrolled content, which collapses it. */
export function AppBarContainer({
  variant = 'small',
  title,
  headerLeft,
  headerRight,
  testID,
  scrollViewProps,
  ref,
  children,
}: AppBarContainerProps) {
  const offset = useSharedValue(restingOffset(variant));
  const translationY = useScrollTranslation(variant, offset);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.set(contentOffset.y);
  });
  const layout = variant === 'large' || variant === 'medium' ? scrollViewAppBarLayout(variant) : undefined;
  return (
    <View style={filling} testID={testID}>
      <AppBar
        title={title}
        variant={variant}
        headerLeft={headerLeft}
        headerRight={headerRight}
        translationY={translationY}
      />
      <AnimatedScrollView
        {...layout}
        ref={ref}
        onScroll={onScroll}
        scrollEventThrottle={16}
        {...scrollViewProps}
      >
        {children}
      </AnimatedScrollView>
    </View>
  );
}
