/*
 * Lays out one item per route and lets a single indicator slide below them. The navigator's
 * `state` is the source: after a render, effects copy the focused index and the width of its label
 * into shared values, which the indicator animates from. A press travels the other way, through
 * `tabPresser` to the navigator, and comes back as a new `state`. In a scrollable bar the focused
 * tab is also brought into view.
 */
import type { MaterialTopTabBarProps } from '@react-navigation/material-top-tabs';
import { type ComponentRef, useEffect, useMemo, useRef } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import { useSharedValue } from 'react-native-reanimated';
import { measureWidth } from '@/platform/measureWidth';
import { Divider } from '../dividers/Divider';
import { useTheme } from '../theme/ThemeContext';
import { typographyStyleForVariant } from '../typography/typographyStyleForVariant';
import { getRouteLabel } from './getRouteLabel';
import { TabBarActiveIndicator } from './TabBarActiveIndicator';
import { TabBarItem } from './TabBarItem';
import { SCROLLABLE_TAB_WIDTH, type TabBarVariant } from './TabBarVariant';
import { tabPresser } from './tabPresser';
import { isTabOutside } from './tabScroll';

export interface TabBarProps extends Pick<MaterialTopTabBarProps, 'state' | 'descriptors' | 'navigation'> {
  variant: TabBarVariant;
  /** Gives every tab the same width and scrolls, instead of sharing the bar's width. */
  scrollable: boolean;
}

/**
 * Keeps the indicator visible under a very short label or a tab that has none.
 */
const LEAST_INDICATOR_WIDTH = 20;

/** The tabs of pages that lie side by side. */
export function TabBar({ variant, scrollable, state, descriptors, navigation }: TabBarProps) {
  const theme = useTheme();
  const { width: windowWidth } = useWindowDimensions();
  const list = useRef<ComponentRef<typeof ScrollView>>(null);
  // A ref, because scrolling needs no render; the effect below only reads the latest offset when
  // the focus or the window changes.
  const scrollOffset = useRef(0);
  const focusedIndex = useSharedValue(state.index);
  const indicatorWidth = useSharedValue(0);

  useEffect(() => {
    focusedIndex.set(state.index);
    // In a window 360 wide with an offset of 0, tab 4 reaches from 352 to 440, so the list scrolls
    // to 352. Tab 3 ends at 352 and leaves the list where it is.
    if (scrollable && isTabOutside(state.index, scrollOffset.current, windowWidth)) {
      list.current?.scrollTo({ x: state.index * SCROLLABLE_TAB_WIDTH, animated: true });
    }
  }, [focusedIndex, state.index, scrollable, windowWidth]);

  // Keeps the same object until the theme changes. A new one on each render would make the effect
  // below measure the label every time.
  const font = useMemo(() => {
    const { fontSize, fontFamily, fontWeight } = typographyStyleForVariant(theme, 'titleSmall');
    return { fontSize, fontFamily, fontWeight };
  }, [theme]);
  // Undefined when there is no focused route or no descriptor for it.
  const focused = descriptors[state.routes[state.index]?.key];
  const focusedLabel = focused && getRouteLabel(focused);
  useEffect(() => {
    // Undefined means that no page is known, and the indicator keeps its last width. Null means a
    // page without a title, which gets the least width of 20.
    if (focusedLabel === undefined) return;
    const labelWidth = focusedLabel === null ? 0 : measureWidth(focusedLabel, font);
    indicatorWidth.set(Math.max(LEAST_INDICATOR_WIDTH, labelWidth));
  }, [indicatorWidth, focusedLabel, font]);

  return (
    <View style={{ backgroundColor: theme.tokens['md.sys.color.surface'] }}>
      <ScrollView
        ref={list}
        role="tablist"
        horizontal
        scrollEnabled={scrollable}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onScroll={({ nativeEvent }) => {
          // `isTabOutside` compares against this, so it has to follow scrolls by hand as well as
          // those started by the effect.
          scrollOffset.current = nativeEvent.contentOffset.x;
        }}
        contentContainerStyle={styles.tabs}
      >
        {state.routes.map((route, index) => (
          <TabBarItem
            key={route.key}
            route={route}
            descriptor={descriptors[route.key]}
            isFocused={index === state.index}
            variant={variant}
            style={scrollable ? { width: SCROLLABLE_TAB_WIDTH } : styles.sharing}
            onPress={tabPresser(navigation)}
            onLongPress={({ key }) => navigation.emit({ type: 'tabLongPress', target: key })}
          />
        ))}
        <View pointerEvents="none" style={styles.indicator}>
          <TabBarActiveIndicator
            variant={variant}
            focusedIndex={focusedIndex}
            width={indicatorWidth}
            count={state.routes.length}
          />
        </View>
      </ScrollView>
      <Divider style={{ backgroundColor: theme.tokens['md.sys.color.surface-variant'] }} />
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: { flexGrow: 1 },
  sharing: { flex: 1 },
  indicator: { position: 'absolute', left: 0, right: 0, bottom: 0, height: 3, justifyContent: 'flex-end' },
});
