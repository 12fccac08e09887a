import { useMemo } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

export const layoutFields = [
  'height',
  'width',
  'maxHeight',
  'maxWidth',
  'minHeight',
  'minWidth',
  'position',
  'right',
  'left',
  'start',
  'end',
  'top',
  'bottom',
  'flex',
  'overflow',
  'transformOrigin',
] as const;

const radiusFields = [
  'borderRadius',
  'borderTopLeftRadius',
  'borderTopRightRadius',
  'borderBottomLeftRadius',
  'borderBottomRightRadius',
  'borderTopStartRadius',
  'borderTopEndRadius',
  'borderBottomStartRadius',
  'borderBottomEndRadius',
] as const;

function pickStyle<Field extends keyof ViewStyle>(
  style: StyleProp<ViewStyle>,
  fields: readonly Field[],
): Pick<ViewStyle, Field> {
  const flat = StyleSheet.flatten(style) ?? {};
  return Object.fromEntries(
    fields.filter((field) => flat[field] !== undefined).map((field) => [field, flat[field]]),
  ) as Pick<ViewStyle, Field>;
}

/** The part of a style that places a view and sizes it, for the layers around the view that the style is for. */
export const useLayoutStyle = (style?: StyleProp<ViewStyle>) =>
  useMemo(() => pickStyle(style, layoutFields), [style]);

/** The part of a style that rounds the corners. */
export const useRadiusStyle = (style?: StyleProp<ViewStyle>) =>
  useMemo(() => pickStyle(style, radiusFields), [style]);
