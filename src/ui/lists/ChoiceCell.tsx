import type { ComponentProps } from 'react';
import { createViewStyle, isAndroid, SelectableListItem, TableViewCell } from '@/design-system';
import { ChoosingRow } from './choosingRow';

type CellProps = ComponentProps<typeof SelectableListItem> & ComponentProps<typeof TableViewCell>;

interface ChoiceCellProps
  extends Omit<CellProps, 'selected' | 'onSelect' | 'onPress' | 'data' | 'radioButtonProps'> {
  isSelected: boolean;
  onPress: () => void;
}

const tall = createViewStyle({ minHeight: 60 });

/** One of several cells in a settings section of which one is chosen: a radio button on Android, a tick on iPhones. */
export const ChoiceCell = ({ isSelected, onPress, ...cellProps }: ChoiceCellProps) => (
  <ChoosingRow value>
    {isAndroid ? (
      <SelectableListItem selected={isSelected} onSelect={onPress} {...cellProps} />
    ) : (
      <TableViewCell
        selected={isSelected}
        onPress={onPress}
        style={cellProps.secondary ? undefined : tall}
        {...cellProps}
      />
    )}
  </ChoosingRow>
);
