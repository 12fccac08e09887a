/*
 * Joins an app bar to the content that scrolls below it. The scroll handler writes one shared
 * offset, useScrollTranslation turns that into the distance from rest, and the bar reads the
 * result, so scrolling needs no render. The content is either the children in an animated scroll
 * view or what renderScrollView returns, which has to pass on the props it gets or the bar stands
 * still.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type ScrollViewProps, View } from 'react-native';
import { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import type { AnimatedListProps } from '../animated/AnimatedListProps';
import { AnimatedScrollView } from '../animated/AnimatedScrollView';
import { createViewStyle } from '../utilities/createStyle';
import { AppBar } from './AppBar';
import type { AppBarVariant } from './AppBarConstants';
import { scrollViewAppBarLayout } from './scrollViewAppBarLayout';
import { restingOffset, useScrollTranslation } from './useScrollTranslation';

type ScrollProps = Pick<
  AnimatedListProps<ScrollViewProps>,
  'onScroll' | 'scrollEventThrottle' | 'contentInset' | 'contentOffset' | 'contentContainerStyle'
>;

export interface AppBarContainerProps {
  variant?: AppBarVariant;
  title?: ReactNode;
  headerLeft?: ReactNode;
  headerRight?: ReactNode;
  testID?: string;
  /** Replace the container's own settings of the scroll view. */
  scrollViewProps?: ComponentProps<typeof AnimatedScrollView>;
  /** Draws the scrolled content in place of the children: for long lists. */
  renderScrollView?: (props: ScrollProps) => ReactNode;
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
  renderScrollView,
  ref,
  children,
}: AppBarContainerProps) {
  // Starts at the rest, so that the bar is open before the first scroll event. A "large" bar on
  // iOS rests at -(96 - 44) = -52, and a start at 0 would give a translation of 52, a bar already
  // collapsed.
  const offset = useSharedValue(restingOffset(variant));
  const translationY = useScrollTranslation(variant, offset);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    offset.set(contentOffset.y);
  });
  const layout = variant === 'large' || variant === 'medium' ? scrollViewAppBarLayout(variant) : undefined;
  // The caller's scrollViewProps are spread after these and replace them whole: an onScroll there
  // cuts the bar off from the scrolling, and a contentContainerStyle drops the padding set here.
  const scrollProps = { ...layout, onScroll, scrollEventThrottle: 16 };
  return (
    <View style={filling} testID={testID}>
      <AppBar
        title={title}
        variant={variant}
        headerLeft={headerLeft}
        headerRight={headerRight}
        translationY={translationY}
      />
      {renderScrollView ? (
        renderScrollView(scrollProps)
      ) : (
        <AnimatedScrollView ref={ref} {...scrollProps} {...scrollViewProps}>
          {children}
        </AnimatedScrollView>
      )}
    </View>
  );
}
