/*
 * Shows a lock as a round button whose ring fills when the lock opens and empties when it closes.
 * The picture follows isLocked alone: a press plays a haptic and calls onPress, but nothing moves
 * until the prop changes. Two shared values run side by side, filled for the ring and lit for the
 * colour of the disc.
 */
import { type ComponentProps, useEffect } from 'react';
import Animated, { useSharedValue, withTiming } from 'react-native-reanimated';
import {
  animationDurations,
  CompatIcon,
  createViewStyle,
  TouchableWithoutFeedback,
  TURN,
  Typography,
  useDrawnColors,
  useTheme,
  VStack,
} from '@/design-system';
import { haptics } from '@/platform/haptics';
import { inCapitals } from '@/platform/writing';
import { ControlLabel } from './ControlLabel';
import { BUTTON_SIZE, ICON_SIZE, STROKE_WIDTH } from './controlConstants';
import { discStyle } from './discStyle';
import { TrimmedArc } from './TrimmedArc';
import { useColorMix } from './useColorMix';

export interface LockButtonProps extends Omit<ComponentProps<typeof TouchableWithoutFeedback>, 'children'> {
  size?: number;
  /** Of the open lock. */
  backgroundColor?: string;
  isLocked: boolean;
  /** How long the ring takes to fill when the lock opens, in milliseconds. */
  activationDuration?: number;
  /** Says how the lock stands. */
  label?: string;
  /**
   * Stands under the label and is shown only together with it. The spoken name contains it even
   * without a label.
   */
  labelTitle?: string;
}

/**
 * The least width keeps the box from shrinking around a short word.
 */
const state = createViewStyle({ minWidth: 95, paddingVertical: 12 });

/** Opens and closes a lock. It shows what the lock does, not what was pressed. */
export function LockButton({
  size = BUTTON_SIZE,
  backgroundColor,
  isLocked,
  activationDuration = animationDurations.long4,
  label,
  labelTitle,
  onPress,
  enabled = true,
  style,
  ...touchableProps
}: LockButtonProps) {
  const { tokens } = useTheme();
  const drawn = useDrawnColors();
  const color = backgroundColor ?? tokens['md.sys.color.tertiary'];
  const closedColor = tokens['md.custom.color.surface.elevation5'];
  // 1 is open and 0 is closed. Both values begin where the lock stands, so nothing visibly moves
  // when the button first appears.
  const filled = useSharedValue(isLocked ? 0 : 1);
  const lit = useSharedValue(isLocked ? 0 : 1);
  useEffect(() => {
    const closing = { duration: animationDurations.medium2 };
    // Only opening takes activationDuration; closing has a fixed time of its own, the same for
    // ring and disc.
    filled.set(withTiming(isLocked ? 0 : 1, isLocked ? closing : { duration: activationDuration }));
    // The disc reaches its colour in a quarter of the ring's time: if the ring takes 2000 ms, the
    // disc is done after 500 ms and the ring goes on filling.
    lit.set(withTiming(isLocked ? 0 : 1, isLocked ? closing : { duration: activationDuration / 4 }));
  }, [isLocked, activationDuration, filled, lit]);
  // Blends from closedColor at 0 to the colour of the open lock at 1.
  const disc = useColorMix('backgroundColor', lit, closedColor, color);

  const opacity = enabled ? 1 : tokens['md.custom.disabled.content.opacity'];
  return (
    <VStack spacing={16} alignItems="center">
      <TouchableWithoutFeedback
        role="button"
        aria-label={[labelTitle, label].filter(Boolean).join(', ')}
        enabled={enabled}
        onPress={
          onPress &&
          (() => {
            // Plays only if there is an onPress; without one the touchable gets no handler at all,
            // and a press isn't felt either.
            haptics.play('impactLight');
            onPress();
          })
        }
        style={[{ width: size, height: size, borderRadius: size, opacity }, style]}
        {...touchableProps}
      >
        <TrimmedArc
          size={size}
          radius={size / 2 - STROKE_WIDTH}
          start={TURN / 4}
          length={TURN}
          trackColor={closedColor}
          color={color}
          progress={filled}
        />
        <Animated.View style={[discStyle, disc]}>
          <CompatIcon
            kind={isLocked ? 'devices/lock' : 'devices/lockOpen'}
            size={ICON_SIZE}
            color={
              isLocked
                ? drawn['md.sys.color.on-surface-variant']
                : tokens['md.custom.color.surface.elevation3']
            }
          />
        </Animated.View>
      </TouchableWithoutFeedback>
      {label ? (
        <VStack spacing={8} alignItems="center">
          <ControlLabel style={state}>
            <Typography>{inCapitals(label)}</Typography>
          </ControlLabel>
          <Typography variant="labelLarge" align="center">
            {labelTitle}
          </Typography>
        </VStack>
      ) : null}
    </VStack>
  );
}
