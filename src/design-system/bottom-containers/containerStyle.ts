import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';

/** Parts the height from a style, since the phone's own area below comes on top of it. High content makes it grow. */
export function containerStyle(style: StyleProp<ViewStyle>, bottomInset: number) {
  const { height, ...rest } = StyleSheet.flatten(style) ?? {};
  if (height !== undefined && typeof height !== 'number')
    throw new Error('height should be passed as number');
  const size = {
    paddingBottom: bottomInset,
    ...(height !== undefined && { minHeight: height + bottomInset }),
  };
  return { height: height ?? 0, size, rest };
}
