/*
 * Draws the small round pictures of lights: one flat colour, a gradient from warm to cold, or a
 * colour wheel. The three share a square container that sets the size and fades the content of an
 * inactive light, so the drawings themselves know nothing of on and off.
 */
import { useId } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Circle, Defs, LinearGradient, Stop } from 'react-native-svg';
import { ColorWheel, useTheme } from '@/design-system';
import { useCustomTokens } from '../color/useCustomTokens';

export const smallLightIconSize = 20;
export const largeLightIconSize = 32;

export interface LightIconProps {
  size?: number;
  /** The light is off. */
  inactive?: boolean;
}

/**
 * The caller's style comes after the computed one and so wins over size and opacity.
 */
const LightIconContainer = ({ size, inactive = false, style, ...viewProps }: LightIconProps & ViewProps) => {
  const { tokens } = useTheme();
  const opacity = inactive ? tokens['md.custom.disabled.content.opacity'] : 1;
  return <View style={[{ width: size, height: size, opacity }, style]} {...viewProps} />;
};

/** A light that is dimmed and no more. */
export function LightIconMono({ size = smallLightIconSize, inactive }: LightIconProps) {
  const backgroundColor = useCustomTokens()['md.custom.color.warm'];
  return <LightIconContainer size={size} inactive={inactive} style={[styles.round, { backgroundColor }]} />;
}

/** A light whose white goes from warm to cold. */
export function LightIconTunable({ size = smallLightIconSize, inactive }: LightIconProps) {
  const { tokens } = useTheme();
  const custom = useCustomTokens();
  // The circle finds its gradient by id, so icons that are on screen together need different ones.
  const gradient = useId();
  // From top to bottom: index / 2 gives the three colours the offsets 0, 0.5 and 1. A fourth
  // colour would need another divisor.
  const colors = [
    custom['md.custom.color.warm'],
    tokens['md.ref.palette.neutral100'],
    custom['md.custom.color.cold'],
  ];
  return (
    <LightIconContainer size={size} inactive={inactive}>
      <Svg width={size} height={size}>
        <Defs>
          <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
            {colors.map((color, index) => (
              <Stop key={color} offset={index / 2} stopColor={color} />
            ))}
          </LinearGradient>
        </Defs>
        <Circle cx={size / 2} cy={size / 2} r={size / 2} fill={`url(#${gradient})`} />
      </Svg>
    </LightIconContainer>
  );
}

/** A light of any colour. */
export const LightIconColor = ({ size = smallLightIconSize, inactive }: LightIconProps) => (
  <LightIconContainer size={size} inactive={inactive}>
    <ColorWheel size={size} />
  </LightIconContainer>
);

/**
 * Far more than half of 20 or 32, so the square becomes a circle.
 */
const styles = StyleSheet.create({ round: { borderRadius: 999 } });
