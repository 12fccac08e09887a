/*
 * Draws a raised surface from a level held in a shared value. The level is translated twice
 * through the theme tokens, into a shadow depth for the outer layer and a tint opacity for an
 * overlay. Both run in worklets, so a changing level needs no React render. The outer layer
 * carries the shadow and the inner one clips the content, because clipping on the same view would
 * cut off the shadow on iOS.
 */
import type { ComponentProps, ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  interpolate,
  type SharedValue,
  useAnimatedStyle,
  useDerivedValue,
} from 'react-native-reanimated';
import { AnimatedElevation } from '../elevation/AnimatedElevation';
import { useTheme } from '../theme/ThemeContext';
import { fromTokens } from '../tokens/fromTokens';
import { useLayerStyle } from '../utilities/layerStyle';
import { useRadiusStyle } from '../utilities/pickStyle';

export interface SurfaceProps
  extends Omit<ComponentProps<typeof AnimatedElevation>, 'elevation' | 'children'> {
  children?: ReactNode;
  /** The level, 0 to 5: the higher, the deeper the shadow and the stronger the tint. */
  elevation: SharedValue<number>;
  /**
   * A colour value, not the name of a token; without it the surface colour of the theme is used.
   */
  backgroundColor?: string;
  tintColor?: string;
  disableShadow?: boolean;
  disableTint?: boolean;
}

/**
 * The input range of both interpolations, so the arrays made from it below must keep the same
 * length and order.
 */
const levels = [0, 1, 2, 3, 4, 5] as const;

/** Of a surface at each level. */
const looksFromTokens = fromTokens((tokens) => ({
  depths: levels.map((level) => tokens[`md.sys.elevation.level${level}`]),
  tintOpacities: levels.map((level) => (level ? tokens[`md.sys.surface.elevation${level}.opacity`] : 0)),
}));

/** What every raised thing is drawn on. */
export function Surface({
  elevation,
  backgroundColor,
  tintColor,
  disableShadow = false,
  disableTint = false,
  style,
  children,
  ...viewProps
}: SurfaceProps) {
  const { tokens } = useTheme();
  // An animated part of the style shows on the clipped layer alone; the others read only its fixed fields.
  const fixedStyle = style as StyleProp<ViewStyle>;
  const corners = useRadiusStyle(fixedStyle);
  const { frame, fill } = useLayerStyle(fixedStyle);

  const { depths } = looksFromTokens(tokens);
  // Levels between two steps are blended: 1.5 gives the mean of the depths for 1 and 2. Clamping
  // holds anything above 5 at the last depth.
  const depth = useDerivedValue(() =>
    interpolate(disableShadow ? 0 : elevation.get(), levels, depths, 'clamp'),
  );

  // The order of styles matters: `style` can replace the background, and `fill` comes last. Other
  // view props, such as `testID`, land on the outer layer. The tint precedes the children, so it
  // lies beneath them.
  return (
    <AnimatedElevation elevation={depth} style={[frame, corners]} {...viewProps}>
      <Animated.View
        style={[
          styles.clipped,
          { backgroundColor: backgroundColor ?? tokens['md.sys.color.surface'] },
          style,
          fill,
        ]}
      >
        {disableTint ? null : <Tint elevation={elevation} color={tintColor} />}
        {children}
      </Animated.View>
    </AnimatedElevation>
  );
}
Surface.displayName = 'Surface';

/**
 * Covers the surface without catching touches. Level 0 has opacity 0, so a flat surface shows no
 * tint.
 */
function Tint({ elevation, color }: Pick<SurfaceProps, 'elevation'> & { color?: string }) {
  const { tokens } = useTheme();
  const { tintOpacities } = looksFromTokens(tokens);
  const strength = useAnimatedStyle(() => ({
    opacity: interpolate(elevation.get(), levels, tintOpacities, 'clamp'),
  }));
  const backgroundColor = color ?? tokens['md.sys.color.surface-tint-color'];
  return (
    <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, { backgroundColor }, strength]} />
  );
}

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
