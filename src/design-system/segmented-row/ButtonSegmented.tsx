/*
 * Draws a row of bordered segments in a rounded outline and marks the selected one with a fill, a
 * matching content colour and, if wanted, a check mark. The selection belongs to the owner:
 * `comparator` decides on each render which segments match, and a press hands the segment's value
 * to `onSelect`. Fill, content colour, icon and checked state all follow from that one comparison.
 */
import { StyleSheet, View } from 'react-native';
import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import { TouchableSurface } from '../surfaces/TouchableSurface';
import { useTheme } from '../theme/ThemeContext';
import type { ColorRoleKey } from '../tokens/TokenTable';
import { Typography } from '../typography/Typography';
import { getContentColor } from '../utilities/getContentColor';
import { HStack } from '../utilities/Stack';
import { shrinking, withinParent } from '../utilities/shrinking';
import { strictlyEqual } from '../utilities/strictlyEqual';

export interface Segment<Value> {
  /** Unique within the row. */
  label: string;
  value: Value;
  /** Shown while the segment is not selected. */
  icon?: IconKind;
}

export interface ButtonSegmentedProps<Value> {
  selectable: readonly Segment<Value>[];
  selected?: Value;
  /** Told every press, that on the selected segment too. */
  onSelect: (value: Value) => void;
  /**
   * Gets the current selection first, which is undefined while nothing is chosen.
   */
  comparator?: (selected: Value | undefined, value: Value) => boolean;
  /**
   * The fill of the selected segment. The colour of its text and icon is derived from this key.
   */
  selectedColor?: ColorRoleKey;
  /**
   * Also decides the widths: with it the segments are equal, so the check mark can come and go
   * without moving their borders.
   */
  withSelectedIcon?: boolean;
  /** Each step makes the row 4 points higher. */
  density?: number;
  /**
   * Applies to all segments at once and leaves the colours chosen here as they are.
   */
  disabled?: boolean;
  /**
   * Each segment adds its index: 'size' gives 'size-0', 'size-1' and so on.
   */
  testID?: string;
}

/**
 * A pill of segments, one of which is selected. They are equally wide; where no icon comes and goes, those with long
 * labels take more of the room.
 */
export function ButtonSegmented<Value>({
  selectable,
  selected,
  onSelect,
  comparator = strictlyEqual,
  selectedColor = 'md.sys.color.primary-container',
  withSelectedIcon = true,
  density = 0,
  disabled = false,
  testID,
}: ButtonSegmentedProps<Value>) {
  const { tokens } = useTheme();
  const contentKey = getContentColor(selectedColor);
  // Stays undefined if the fill has no content colour. The label then gets no colour from here and
  // keeps that of its typography.
  const selectedContent = contentKey && tokens[contentKey];
  const outline = tokens['md.sys.color.outline'];
  return (
    <HStack
      role="radiogroup"
      style={[styles.row, { borderRadius: tokens['md.sys.shape.corner.full'], borderColor: outline }]}
    >
      {selectable.map(({ label, value, icon }, index) => {
        const isSelected = comparator(selected, value);
        const color = isSelected ? selectedContent : tokens['md.sys.color.on-surface'];
        // The check mark takes the place of the segment's own icon. Without `withSelectedIcon` a
        // selected segment shows no icon at all, even if it has one.
        const shownIcon = isSelected ? withSelectedIcon && 'ui/done' : icon;
        // Each segment but the first draws the line on its left, so three segments have two lines
        // between them. The height is a minimum: density -2 gives 32, and a label that wraps to a
        // second line can still make the row higher.
        return (
          <View
            key={label}
            style={[
              withSelectedIcon ? styles.equalSegment : styles.segment,
              { minHeight: 40 + 4 * density, borderLeftWidth: index > 0 ? 1 : 0, borderLeftColor: outline },
            ]}
          >
            <TouchableSurface
              role="radio"
              aria-checked={isSelected}
              enabled={!disabled}
              backgroundColor={tokens[isSelected ? selectedColor : 'md.sys.color.surface']}
              stateColor={color}
              testID={testID && `${testID}-${index}`}
              onPress={() => onSelect(value)}
              style={styles.surface}
            >
              <HStack spacing={8} paddingHorizontal={8} alignItems="center" style={withinParent}>
                {shownIcon ? <CompatIcon kind={shownIcon} size={20} color={color} /> : null}
                <Typography
                  variant="labelLarge"
                  // A word stays whole.
                  numberOfLines={label.includes(' ') ? 2 : 1}
                  align="center"
                  maxFontSizeMultiplier={1.15}
                  ignoreLineHeight
                  style={[shrinking, color !== undefined && { color }]}
                >
                  {label}
                </Typography>
              </HStack>
            </TouchableSurface>
          </View>
        );
      })}
    </HStack>
  );
}
ButtonSegmented.displayName = 'ButtonSegmented';

/**
 * The row clips its content, or the square surfaces of the outer segments would stick out of the
 * round corners. `equalSegment` shares the width regardless of content, whereas `segment` starts
 * from the width of its content and then grows or shrinks.
 */
const styles = StyleSheet.create({
  row: { borderWidth: 1, overflow: 'hidden' },
  segment: { flexGrow: 1, flexShrink: 1 },
  equalSegment: { flex: 1 },
  surface: { flex: 1, alignItems: 'center', justifyContent: 'center' },
});
