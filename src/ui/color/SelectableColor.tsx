/*
 * Draws one colour as a round radio button. Unselected, the whole disc is filled. Selected, the
 * surface turns transparent and becomes a ring around a smaller disc of the same colour, while the
 * cell keeps its size, so the grid doesn't shift.
 */
import { StyleSheet, View } from 'react-native';
import { TouchableSurface } from '@/design-system';
import { testIds } from '../testIds';
import { pickerCell } from './pickerGap';
import { useLineColor } from './useLineColor';

interface SelectableColorProps {
  color: string;
  isSelected: boolean;
  disabled?: boolean;
  onPress: () => void;
  'aria-label': string;
}

export function SelectableColor({
  color,
  isSelected,
  disabled = false,
  onPress,
  'aria-label': label,
}: SelectableColorProps) {
  // The ring takes the colour itself unless that would almost vanish on the page.
  const lineColor = useLineColor(color);
  return (
    <View testID={testIds.symbol.color} style={styles.cell}>
      <TouchableSurface
        role="radio"
        aria-label={label}
        aria-checked={isSelected}
        fixedElevation={1}
        rippleRadius={pickerCell.size / 2}
        enabled={!disabled}
        onPress={onPress}
        backgroundColor={isSelected ? 'transparent' : color}
        disableShadow={isSelected}
        disableTint
        style={[styles.disc, isSelected && { borderWidth: 2, borderColor: lineColor }]}
      >
        {isSelected ? <View style={[styles.selected, { backgroundColor: color }]} /> : null}
      </TouchableSurface>
    </View>
  );
}

/**
 * The inner disc is 8 smaller than the cell, which leaves 4 on each side: 2 for the ring and 2 for
 * the space between.
 */
const { size } = pickerCell;
const styles = StyleSheet.create({
  cell: { width: size, height: size },
  disc: {
    width: size,
    height: size,
    borderRadius: size / 2,
    alignItems: 'center',
    justifyContent: 'center',
  },
  selected: { width: size - 8, height: size - 8, borderRadius: size / 2 },
});
