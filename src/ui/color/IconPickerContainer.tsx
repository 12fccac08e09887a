/*
 * Puts a title above a wrapping grid and stretches the gaps so that full rows end at the right
 * edge.
 */
import { type ReactNode, useState } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { ListHeader } from '@/design-system';
import { pickerCell, pickerGap } from './pickerGap';

interface IconPickerContainerProps extends ViewProps {
  title: string;
  children: ReactNode;
}

/** Choices in a grid that reaches from edge to edge. */
export function IconPickerContainer({ title, children, ...viewProps }: IconPickerContainerProps) {
  // The width is unknown until the first layout, so the grid starts with the smallest gap. Each
  // layout then works it out anew, which also covers a rotated screen.
  const [gap, setGap] = useState(pickerCell.minimumGap);
  return (
    <View {...viewProps}>
      <ListHeader style={styles.title}>{title}</ListHeader>
      <View
        style={[styles.grid, { gap }]}
        onLayout={({ nativeEvent }) => setGap(pickerGap(nativeEvent.layout.width))}
      >
        {children}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  title: { paddingHorizontal: 0 },
  grid: { flexDirection: 'row', flexWrap: 'wrap' },
});
