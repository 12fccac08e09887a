/*
 * Combines a `Touchable` with a `Surface` whose elevation and opacity follow the press. Gesture
 * events arrive in `followPress`, which writes two shared values: `level` for the surface and
 * `interaction` for the dimming and the iOS highlight. Which levels apply is decided beforehand
 * from the props.
 */
import { useEffect, useMemo } from 'react';
import { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';
import { InteractionState } from '../state-layer/InteractionState';
import { StateLayer } from '../state-layer/StateLayer';
import { useTheme } from '../theme/ThemeContext';
import { GestureState, type GestureStateEvent, isHeld } from '../touchables/GestureState';
import { Touchable, type TouchableProps } from '../touchables/Touchable';
import { getRippleColor } from '../utilities/getRippleColor';
import { useLayerStyle } from '../utilities/layerStyle';
import { useRadiusStyle } from '../utilities/pickStyle';
import { isIOS } from '../utilities/platform';
import { Surface, type SurfaceProps } from './Surface';
import {
  createFixedElevation,
  enabledElevations,
  flatElevations,
  type StateElevations,
} from './stateElevations';

export interface TouchableSurfaceProps
  extends TouchableProps,
    Pick<SurfaceProps, 'backgroundColor' | 'tintColor' | 'disableShadow' | 'disableTint'> {
  /** The colour of the press feedback. */
  stateColor?: string;
  /** One elevation level for every state of a press. */
  fixedElevation?: number;
  /** A new record resets the level, so keep it the same from one render to the next. */
  stateElevations?: StateElevations;
  /**
   * Selects the flat elevations unless an elevation prop is given, and is the default for
   * `enabled`. Passing `enabled` alone leaves the elevation as it is.
   */
  disabled?: boolean;
  disableIOSHighlight?: boolean;
}

/**
 * `bezierFn` returns a plain easing function, which `Easing.inOut` needs; `Easing.bezier` would
 * return a factory object.
 */
const timing = { duration: 80, easing: Easing.inOut(Easing.bezierFn(0.42, 0, 1, 1)) };

/** A surface to press. `activeOpacity` dims it while pressed, if it has a `stateColor`. */
export function TouchableSurface({
  backgroundColor,
  tintColor,
  disableShadow,
  disableTint,
  stateColor,
  fixedElevation,
  stateElevations,
  disabled = false,
  enabled = !disabled,
  disableIOSHighlight = false,
  activeOpacity = 1,
  onPress,
  onHandlerStateChange,
  testID,
  style,
  children,
  ...touchableProps
}: TouchableSurfaceProps) {
  const { tokens } = useTheme();
  // An own record wins over a fixed level, and that over `disabled`. A `fixedElevation` of 0 fails
  // the truthiness test and ends at the shared `flatElevations`, whose identity is compared below
  // to leave out the tint.
  const elevations = useMemo(() => {
    if (stateElevations) return stateElevations;
    if (fixedElevation) return createFixedElevation(fixedElevation);
    return disabled || fixedElevation === 0 ? flatElevations : enabledElevations;
  }, [stateElevations, fixedElevation, disabled]);
  const level = useSharedValue(elevations[GestureState.undetermined]);
  const interaction = useSharedValue(InteractionState.default);

  // `useSharedValue` takes its argument on the first render alone, so new elevations have to be
  // written here. The level jumps there without animation.
  useEffect(() => {
    level.set(elevations[GestureState.undetermined]);
  }, [level, elevations]);

  // Animates to the level for the new state, then passes the event on to the caller. With
  // `enabledElevations` the target is 1 in every state, so movement shows just with a record whose
  // levels differ.
  const followPress = (event: GestureStateEvent) => {
    const { state } = event.nativeEvent;
    if (stateColor) interaction.set(isHeld(state) ? InteractionState.press : InteractionState.default);
    level.set(withTiming(elevations[state], timing));
    onHandlerStateChange?.(event);
  };

  const corners = useRadiusStyle(style);
  const { frame, fill } = useLayerStyle(style);
  // With an `activeOpacity` of 0.6, a held press shows the surface at 0.6. Without a `stateColor`,
  // `interaction` is never set to a press and the opacity stays 1.
  const dimmed = useAnimatedStyle(() => ({
    opacity: interaction.get() === InteractionState.press ? activeOpacity : 1,
  }));

  // The touch target gets just the frame and corners of `style`, so that it matches the outline of
  // the surface, which receives the full style. `testID` goes to the surface, not to the touch
  // target.
  return (
    <Touchable
      onPress={onPress}
      onHandlerStateChange={followPress}
      // The surface would cover it.
      underlayColor="transparent"
      rippleColor={getRippleColor(stateColor ?? tokens['md.custom.color.on-surface.ripple'])}
      style={[frame, corners]}
      enabled={enabled}
      {...touchableProps}
    >
      <Surface
        elevation={level}
        backgroundColor={backgroundColor}
        tintColor={tintColor}
        disableShadow={disableShadow}
        disableTint={disableTint || elevations === flatElevations}
        testID={testID}
        style={[dimmed, style, fill]}
      >
        {stateColor && isIOS && !disableIOSHighlight ? (
          <StateLayer stateColor={stateColor} state={interaction} />
        ) : null}
        {children}
      </Surface>
    </Touchable>
  );
}
