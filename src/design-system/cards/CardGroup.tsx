/*
 * Shows a group as a pressable tile with an icon and a one-line title, and optionally a second
 * button at the right end. The `active` prop drives everything: elevation, colours and border
 * change at once, while a veil over the icon fades in or out. The tile keeps no state, so a press
 * changes its look only once the owner passes a new `active`.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import Animated, { Easing, useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { TouchableElevation } from '../elevation/TouchableElevation';
import { useTheme } from '../theme/ThemeContext';
import { Touchable } from '../touchables/Touchable';
import { Typography } from '../typography/Typography';
import { createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import { shrinking } from '../utilities/shrinking';

export interface CardGroupProps {
  title?: string;
  active?: boolean;
  /** Veiled while the group is off. */
  detailIcon?: ReactNode;
  onPress?: () => void;
  /** What a second button at the end shows. */
  rightDetailIcon?: ReactNode;
  rightOnPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const easing = Easing.inOut(Easing.ease);
/**
 * Serves as the width of the button and as the right padding of the row. The button is positioned
 * absolutely and takes no room itself, so without that padding a long title would run beneath it.
 */
const RIGHT_BUTTON_WIDTH = 50;
const rightButton = createViewStyle({
  position: 'absolute',
  top: 0,
  right: 0,
  bottom: 0,
  width: RIGHT_BUTTON_WIDTH,
  alignItems: 'center',
  justifyContent: 'center',
});

/** A tile that stands out while its group is on. */
export function CardGroup({
  title,
  active = false,
  detailIcon,
  onPress,
  rightDetailIcon,
  rightOnPress,
  style,
}: CardGroupProps) {
  const { tokens, spacing } = useTheme();
  // Fades out in 100 ms when the group goes on and in over 250 ms when it goes off. It stops at
  // 0.95, which leaves a trace of the icon visible.
  const veil = useAnimatedStyle(() => ({
    opacity: withTiming(active ? 0 : 0.95, { duration: active ? 100 : 250, easing }),
  }));
  // `endElevation` is the resting elevation of the opposite state: 4 for a tile that is off, 0 for
  // one that is on. The second button goes in as `subView`, apart from the children, and has its
  // own press handler. The veil ignores pointer events so that it doesn't catch presses meant for
  // the tile.
  return (
    <TouchableElevation
      vibrate
      elevation={active ? 4 : 0}
      touchElevation={active ? 1 : 0}
      endElevation={active ? 0 : 4}
      onPress={onPress}
      subView={
        rightDetailIcon ? (
          <Touchable aria-label={title} onPress={rightOnPress} rippleRadius={25} style={rightButton}>
            {rightDetailIcon}
          </Touchable>
        ) : null
      }
      style={[
        {
          zIndex: 0,
          maxHeight: 50,
          borderRadius: tokens['md.sys.shape.corner.medium'],
          backgroundColor: tokens[active ? 'md.sys.color.surface' : 'md.sys.color.background'],
          borderColor: active ? 'transparent' : tokens['md.sys.color.outline'],
          borderWidth: active ? 0 : 1,
        },
        style,
      ]}
    >
      <HStack
        alignItems="center"
        spacing={spacing(2)}
        paddingRight={rightDetailIcon ? RIGHT_BUTTON_WIDTH : spacing(2)}
      >
        <View>
          {detailIcon}
          <Animated.View
            pointerEvents="none"
            style={[StyleSheet.absoluteFill, { backgroundColor: tokens['md.sys.color.background'] }, veil]}
          />
        </View>
        <Typography
          variant="titleMedium"
          numberOfLines={1}
          ignoreLineHeight
          textColor={active ? 'primary' : 'disabled'}
          style={shrinking}
        >
          {title}
        </Typography>
      </HStack>
    </TouchableElevation>
  );
}
CardGroup.displayName = 'CardGroup';
