import type { ComponentProps } from 'react';
import { Checkbox } from '@/design-system';
import { TrailingCell } from './TrailingCell';

/** The box to tick at the end of a row. */
export const ListItemCheckbox = (checkboxProps: ComponentProps<typeof Checkbox>) => (
  <TrailingCell>
    <Checkbox {...checkboxProps} />
  </TrailingCell>
);
