/*
 * Passes the states of a touch on to two shared values: the elevation level on Android, the
 * opacity of a coloured layer elsewhere. Both move as animations without a render. The outer view
 * carries the shadow, the inner one clips the content, the layer and the subView.
 */
import { type ReactNode, useEffect } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { haptics } from '@/platform/haptics';
import { GestureState, type GestureStateEvent, isHeld } from '../touchables/GestureState';
import { Touchable, type TouchableProps } from '../touchables/Touchable';
import { useLayerStyle } from '../utilities/layerStyle';
import { useRadiusStyle } from '../utilities/pickStyle';
import { isAndroid, selectAndroidOrIOS } from '../utilities/platform';
import { AnimatedElevation } from './AnimatedElevation';

export interface TouchableElevationProps extends TouchableProps {
  elevation: number;
  /** The level while pressed, on Android. */
  touchElevation: number;
  /** The level after a press, on Android. */
  endElevation?: number;
  /** The opacity of the layer over a pressed view, on iOS. */
  touchOpacity?: number;
  contentStyle?: StyleProp<ViewStyle>;
  /** Drawn over the content and the press feedback. */
  subView?: ReactNode;
  /** Ticks when a press begins. */
  vibrate?: boolean;
}

const easing = Easing.inOut(Easing.ease);

/** A raised view to press: it lifts on Android and darkens on iOS. */
export function TouchableElevation({
  style,
  contentStyle,
  children,
  elevation,
  endElevation = elevation,
  touchElevation,
  touchOpacity = 0.105,
  underlayColor = 'black',
  rippleColor,
  onPress,
  subView,
  vibrate = false,
  ...touchableProps
}: TouchableElevationProps) {
  const level = useSharedValue(elevation);
  const underlayOpacity = useSharedValue(0);
  const corners = useRadiusStyle(style);
  const { frame, fill } = useLayerStyle(style);

  // A shared value takes its argument only on the first render, so a later elevation has to be set
  // here. It jumps there and ends a running animation.
  useEffect(() => {
    level.set(elevation);
  }, [level, elevation]);

  // A caller's own onHandlerStateChange is spread later and replaces this, and with it the lift,
  // the layer and the tick.
  const followPress = ({ nativeEvent: { state } }: GestureStateEvent) => {
    const held = isHeld(state);
    if (isAndroid) {
      // With elevation 2, touchElevation 8 and endElevation 4, a touch rises to 8, a finished
      // press settles at 4 and one that is broken off falls back to 2.
      const target = held ? touchElevation : state === GestureState.end ? endElevation : elevation;
      level.set(withTiming(target, { duration: 80, easing }));
    } else {
      underlayOpacity.set(withTiming(held ? touchOpacity : 0, { duration: held ? 20 : 200, easing }));
    }
    // Asks for the first state only, so that later states of the same touch don't tick again.
    if (vibrate && state === GestureState.began) {
      haptics.play(selectAndroidOrIOS('keyboardPress', 'clockTick'));
    }
  };

  const underlay = useAnimatedStyle(() => ({ opacity: underlayOpacity.get() }));
  return (
    <Touchable
      onPress={onPress}
      onHandlerStateChange={followPress}
      rippleColor={rippleColor}
      underlayColor="transparent"
      style={[frame, corners]}
      {...touchableProps}
    >
      <AnimatedElevation elevation={level} style={[frame, corners, fill]}>
        <Animated.View style={[style, styles.clipped, fill]}>
          <View style={contentStyle}>{children}</View>
          <Animated.View
            pointerEvents="none"
            style={[StyleSheet.absoluteFill, { backgroundColor: underlayColor }, underlay]}
          />
          {subView}
        </Animated.View>
      </AnimatedElevation>
    </Touchable>
  );
}

/**
 * Kept off the view with the shadow: on iOS a view that clips cuts off its own shadow too.
 */
const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
