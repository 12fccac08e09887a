/*
 * Splits a page into a part that fills the room and a part at the bottom that takes its own
 * height. A thin gradient at the lower edge of the first part marks the border between them. The
 * Top and Bottom wrappers give the usual filling and padding to the two children.
 */
import { Children, type ReactNode, useId } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import Svg, { Defs, LinearGradient, Rect, Stop } from 'react-native-svg';
import { selectAndroidOrIOS, useTheme } from '@/design-system';

interface BottomContainerLayoutProps extends ViewProps {
  children: ReactNode;
  /**
   * When false, the bottom child and the shadow are both left out, but the child must still be
   * passed.
   */
  bottomVisible?: boolean;
}

/** Its first child takes all the room that the second one, with the buttons, leaves at the bottom. */
export function BottomContainerLayout({
  children,
  bottomVisible = true,
  ...viewProps
}: BottomContainerLayoutProps) {
  // Null, undefined and booleans are dropped here, so a child written as a condition that turns
  // out false fails the count below. A fragment counts as one child.
  const parts = Children.toArray(children);
  if (parts.length !== 2) throw new Error('BottomSheet needs to have 2 children');
  const [top, bottom] = parts;
  return (
    <View style={styles.filling} {...viewProps}>
      <View style={styles.filling}>
        {top}
        {bottomVisible ? <BottomContainerLayoutDivider /> : null}
      </View>
      {bottomVisible ? bottom : null}
    </View>
  );
}

/** The faint shadow that the bottom part casts on the end of the first one. */
function BottomContainerLayoutDivider() {
  // Gives each divider a gradient id of its own, which the fill of the rectangle refers to.
  const gradient = useId();
  return (
    <Svg width="100%" height={10} style={styles.divider}>
      <Defs>
        <LinearGradient id={gradient} x1="0" y1="0" x2="0" y2="1">
          <Stop offset="0" stopColor="#fff" stopOpacity={0} />
          <Stop offset="1" stopColor="#292929" stopOpacity={0.09} />
        </LinearGradient>
      </Defs>
      <Rect width="100%" height={10} fill={`url(#${gradient})`} />
    </Svg>
  );
}

export const BottomContainerLayoutTop = ({ style, ...viewProps }: ViewProps) => (
  <View style={[styles.filling, style]} {...viewProps} />
);

export function BottomContainerLayoutBottom({ style, ...viewProps }: ViewProps) {
  const { spacing } = useTheme();
  const padding = {
    paddingHorizontal: spacing(2),
    paddingTop: spacing(selectAndroidOrIOS(3, 2)),
    paddingBottom: spacing(2),
  };
  return <View style={[padding, style]} {...viewProps} />;
}

const styles = StyleSheet.create({
  filling: { flex: 1 },
  divider: { position: 'absolute', bottom: 0, pointerEvents: 'none' },
});
