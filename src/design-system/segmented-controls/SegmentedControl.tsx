/*
 * Stacks three layers on one raised surface: the touch areas at the bottom, the sliding highlight
 * above them, and the icons and labels on top. The upper two ignore touches, so presses reach the
 * areas below. Those areas also carry the role, label and checked state, which is why the visible
 * content is hidden from screen readers. A press only calls `onSelect`; the highlight moves once
 * the owner passes a new `selected`.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { useSharedValue } from 'react-native-reanimated';
import { Surface } from '../surfaces/Surface';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { HStack } from '../utilities/Stack';
import { strictlyEqual } from '../utilities/strictlyEqual';
import { SegmentedControlElement, type SegmentedControlOption } from './SegmentedControlElement';
import { SegmentedControlTouchable } from './SegmentedControlTouchable';
import { useSegmentedControlStyle } from './useSegmentedControlStyle';

export interface SegmentedControlProps<Value> {
  selectable: readonly SegmentedControlOption<Value>[];
  selected?: Value;
  /** Told the value of the pressed segment. */
  onSelect: (value: Value) => void;
  /**
   * Serves the highlight, the checked state and the look of the content alike, so it has to give
   * the same answer for the same pair.
   */
  comparator?: (selected: Value | undefined, value: Value) => boolean;
  enabled?: boolean;
}

const containerStyle = createViewStyle({ flexDirection: 'row', height: 40, alignItems: 'center' });

/** A raised pill of equal segments with a highlight that slides under the chosen one. */
export function SegmentedControl<Value>({
  selectable,
  selected,
  onSelect,
  comparator = strictlyEqual,
  enabled = true,
}: SegmentedControlProps<Value>) {
  const { tokens } = useTheme();
  // Stays the same array while `selectable` does, which spares the style hook a new search. A list
  // written inline is new on each render.
  const values = useMemo(() => selectable.map(({ value }) => value), [selectable]);
  // `onLayout` must go to the surface that holds all segments, because the hook divides its width
  // by their number.
  const { highlightStyle, onLayout } = useSegmentedControlStyle(selected, values, comparator);
  const elevation = useSharedValue(1);
  // Surface, touch areas and highlight share this radius, so the highlight's ends follow those of
  // the pill.
  const corners = { borderRadius: tokens['md.sys.shape.corner.extra-large'] };
  return (
    <Surface elevation={elevation} style={[containerStyle, corners]} onLayout={onLayout}>
      <HStack style={StyleSheet.absoluteFill} role="radiogroup">
        {selectable.map(({ label, value }, position) => (
          <SegmentedControlTouchable
            key={position}
            style={corners}
            onPress={() => onSelect(value)}
            enabled={enabled}
            role="radio"
            aria-checked={comparator(selected, value)}
            aria-label={label}
          />
        ))}
      </HStack>
      <Animated.View pointerEvents="none" style={[StyleSheet.absoluteFill, highlightStyle]}>
        <View
          style={[styles.highlight, corners, { backgroundColor: tokens['md.sys.color.primary-container'] }]}
        />
      </Animated.View>
      <HStack pointerEvents="none" aria-hidden flex>
        {selectable.map((option, position) => (
          <SegmentedControlElement
            key={position}
            option={option}
            enabled={enabled}
            active={comparator(selected, option.value)}
          />
        ))}
      </HStack>
    </Surface>
  );
}
// Developer tools show this name, which differs from the function's.
SegmentedControl.displayName = 'MaterialSegmentedControl';

const styles = StyleSheet.create({ highlight: { flex: 1 } });
