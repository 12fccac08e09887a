/*
 * Draws one tab: an icon on a pill, and a label below it if there is one. The navigation state
 * decides at each render whether the tab is focused. A change of focus starts two timings on
 * shared values, and an animated style turns these into the pill's opacity and width. A press only
 * calls the given handler, so the tab looks focused once a new state has come in.
 */
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { BadgeContainer } from '../badges/BadgeContainer';
import { CompatIcon } from '../icons/CompatIcon';
import { animationCurves } from '../motion/animationCurves';
import { animationDurations } from '../motion/animationDurations';
import { useDrawnColors } from '../theme/drawnColors';
import { TouchableWithoutFeedback } from '../touchables/TouchableWithoutFeedback';
import { Typography } from '../typography/Typography';
import type { NavigationState, TabOptions } from './NavigationState';
import { NAVIGATION_BAR_HEIGHT } from './navigationBarLayout';

export interface NavigationBarItemProps {
  navigationState: NavigationState;
  /**
   * Position in `navigationState.routes`. It also decides which tabs get the extra padding at the
   * two ends of the bar.
   */
  index: number;
  options: TabOptions;
  onTabPress: () => void;
}

const easing = animationCurves.easeInOutCubicEmphasized;

export function NavigationBarItem({ navigationState, index, options, onTabPress }: NavigationBarItemProps) {
  const tokens = useDrawnColors();
  const isFocused = navigationState.index === index;
  // Both values start where the present focus wants them, so a tab that mounts focused shows its
  // pill at once instead of growing it.
  const pillOpacity = useSharedValue(isFocused ? 1 : 0);
  const pillScale = useSharedValue(isFocused ? 1 : 0.4);
  useEffect(() => {
    // The opacity takes 100 ms and the scale 200 ms. When the focus goes, the pill is therefore
    // invisible before it has finished shrinking.
    pillOpacity.set(withTiming(isFocused ? 1 : 0, { duration: animationDurations.short2, easing }));
    pillScale.set(withTiming(isFocused ? 1 : 0.4, { duration: animationDurations.short4, easing }));
  }, [pillOpacity, pillScale, isFocused]);
  // Only the width is scaled, around the centre: from 0.4 * 64 = 25.6 points to the full 64, while
  // the height stays at 32.
  const pill = useAnimatedStyle(() => ({
    opacity: pillOpacity.get(),
    transform: [{ scaleX: pillScale.get() }],
  }));

  // The icon and the label share this colour, which switches with the render and doesn't fade
  // along with the pill.
  const color = tokens[isFocused ? 'md.sys.color.on-primary-container' : 'md.sys.color.on-surface-variant'];
  return (
    <TouchableWithoutFeedback
      role="tab"
      aria-selected={isFocused}
      onPress={onTabPress}
      style={[
        styles.item,
        index === 0 && styles.first,
        index === navigationState.routes.length - 1 && styles.last,
      ]}
    >
      <View style={styles.icon} testID={options.tabBarTouchableTestID}>
        <Animated.View
          style={[
            StyleSheet.absoluteFill,
            {
              borderRadius: tokens['md.sys.shape.corner.large'],
              backgroundColor: tokens['md.sys.color.primary-container'],
            },
            pill,
          ]}
        />
        <BadgeContainer variant={options.tabBarBadgeVariant} label={options.tabBarBadgeLabel}>
          <CompatIcon kind={(isFocused && options.focusedIcon) || options.unfocusedIcon} color={color} />
        </BadgeContainer>
      </View>
      {options.tabBarLabel ? (
        <Typography
          variant="labelMedium"
          numberOfLines={1}
          adjustsFontSizeToFit
          maxFontSizeMultiplier={1.3}
          style={[styles.label, { color }]}
        >
          {options.tabBarLabel}
        </Typography>
      ) : null}
    </TouchableWithoutFeedback>
  );
}

/**
 * The paddings of 12 and 16 leave 52 of the 80 points. The icon takes 32 of them, which leaves 20
 * for the label with its own padding of 4.
 */
const styles = StyleSheet.create({
  item: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'center',
    minWidth: 48,
    height: NAVIGATION_BAR_HEIGHT,
    paddingTop: 12,
    paddingBottom: 16,
  },
  first: { paddingLeft: 12 },
  last: { paddingRight: 12 },
  // A text that the phone enlarges keeps its height, or else its lower part is cut off.
  label: { paddingTop: 4, flexShrink: 0 },
  icon: { width: 64, height: 32, flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
});
