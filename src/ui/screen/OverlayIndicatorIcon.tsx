/*
 * Wraps its children in a view and draws a small IndicatorIcon over them on request. The wrapper
 * isn't collapsable, so Android keeps it as a native view.
 */
import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { IndicatorIcon } from './IndicatorIcon';

export interface OverlayIndicatorIconProps {
  isIndicatorShown: boolean;
  /** Places the dot elsewhere. */
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
}

/** Puts a dot on the corner of an icon. */
export const OverlayIndicatorIcon = ({ isIndicatorShown, style, children }: OverlayIndicatorIconProps) => (
  <View collapsable={false}>
    {children}
    {isIndicatorShown ? <IndicatorIcon size={4.8} style={[styles.corner, style]} /> : null}
  </View>
);

/**
 * Being absolute, the dot doesn't shift the icon when it appears; -2 lets it stick out past the
 * corner.
 */
const styles = StyleSheet.create({ corner: { position: 'absolute', right: -2, top: -2 } });
