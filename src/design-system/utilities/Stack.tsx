/*
 * Lays out children in a flex box whose common layout styles are given as plain props. Stack
 * gathers those props into one style object and passes the rest on to View. VStack and HStack are
 * the same component with the direction as a default, which a caller can still replace.
 */
import type { ComponentProps } from 'react';
import { View, type ViewStyle } from 'react-native';
import { createViewStyle } from './createStyle';
import { withDefaultProps } from './withDefaultProps';

type StackStyle = Pick<
  ViewStyle,
  | 'padding'
  | 'paddingHorizontal'
  | 'paddingVertical'
  | 'paddingLeft'
  | 'paddingRight'
  | 'paddingTop'
  | 'paddingBottom'
  | 'margin'
  | 'alignItems'
  | 'justifyContent'
>;

export interface StackProps extends ComponentProps<typeof View>, StackStyle {
  /**
   * Left out, the direction is React Native's own default, a column.
   */
  variant?: 'column' | 'row';
  /** The gap between neighbours. */
  spacing?: number;
  /** Takes all the room that its siblings leave. */
  flex?: boolean;
  /** Paints the background green. */
  debug?: boolean;
}

const growing = createViewStyle({ flex: 1 });
const green = createViewStyle({ backgroundColor: 'green' });

export function Stack({
  variant,
  spacing = 0,
  padding,
  paddingHorizontal,
  paddingVertical,
  paddingLeft,
  paddingRight,
  paddingTop,
  paddingBottom,
  margin,
  alignItems,
  justifyContent,
  flex = false,
  debug = false,
  style,
  ...viewProps
}: StackProps) {
  const layout: ViewStyle = {
    padding,
    paddingHorizontal,
    paddingVertical,
    paddingLeft,
    paddingRight,
    paddingTop,
    paddingBottom,
    margin,
    flexDirection: variant,
    alignItems,
    justifyContent,
    gap: spacing,
  };
  // Later entries win: style overrides the layout props, and the debug green covers a background
  // colour from style.
  return <View style={[flex && growing, layout, style, debug && green]} {...viewProps} />;
}

export const VStack = withDefaultProps(Stack, { variant: 'column' });
VStack.displayName = 'VStack';

export const HStack = withDefaultProps(Stack, { variant: 'row' });
HStack.displayName = 'HStack';
