import type { ReactNode } from 'react';
import type { ListItemTextProps } from './ListItemText';

/** What a row of a list and a cell of a table have in common. */
export interface RowProps<Data>
  extends Pick<ListItemTextProps, 'primary' | 'secondary' | 'primaryProps' | 'secondaryProps'> {
  leftDetail?: ReactNode;
  /** Give a switch in it that does something else than a press on the row an `aria-label` of its own. */
  rightDetail?: ReactNode;
  /** Where the row has a detail that is a button of its own. Screen readers find it beside the row, not in it. */
  buttonAt?: 'start' | 'end';
  /** Shows a spinner; the row still takes presses. */
  loading?: boolean;
  /** Told `data`. */
  onPress?: (data: Data) => void;
  data?: Data;
  /** Takes no press and looks so. With `enabled` false a row takes none either, but looks as ever. */
  disabled?: boolean;
}
