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
import { useLayerStyle } from '../utilities/layerStyle';
import { useRadiusStyle } from '../utilities/pickStyle';

export interface SurfaceProps
  extends Omit<ComponentProps<typeof AnimatedElevation>, 'elevation' | 'children'> {
  children?: ReactNode;
  /** The level, 0 to 5: the higher, the deeper the shadow and the stronger the tint. */
  elevation: SharedValue<number>;
  backgroundColor?: string;
  tintColor?: string;
  disableShadow?: boolean;
  disableTint?: boolean;
}

const levels = [0, 1, 2, 3, 4, 5];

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

  const depths = [
    tokens['md.sys.elevation.level0'],
    tokens['md.sys.elevation.level1'],
    tokens['md.sys.elevation.level2'],
    tokens['md.sys.elevation.level3'],
    tokens['md.sys.elevation.level4'],
    tokens['md.sys.elevation.level5'],
  ];
  const depth = useDerivedValue(() =>
    interpolate(disableShadow ? 0 : elevation.get(), levels, depths, 'clamp'),
  );

  const tintOpacities = [
    0,
    tokens['md.sys.surface.elevation1.opacity'],
    tokens['md.sys.surface.elevation2.opacity'],
    tokens['md.sys.surface.elevation3.opacity'],
    tokens['md.sys.surface.elevation4.opacity'],
    tokens['md.sys.surface.elevation5.opacity'],
  ];
  const tint = useAnimatedStyle(() => ({
    opacity: interpolate(elevation.get(), levels, tintOpacities, 'clamp'),
  }));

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
        <Animated.View
          pointerEvents="none"
          style={[
            StyleSheet.absoluteFill,
            !disableTint && { backgroundColor: tintColor ?? tokens['md.sys.color.surface-tint-color'] },
            tint,
          ]}
        />
        {children}
      </Animated.View>
    </AnimatedElevation>
  );
}
Surface.displayName = 'Surface';

const styles = StyleSheet.create({ clipped: { overflow: 'hidden' } });
