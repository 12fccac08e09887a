/*
 * Lays out a table's title with an optional detail at the other end of the row. The caller's style
 * comes last and so can replace the 8 points below the title, as other title props can replace the
 * defaults.
 */
import type { ReactNode } from 'react';
import { Typography, type TypographyProps } from '../typography/Typography';
import { HStack } from '../utilities/Stack';
import { shrinking } from '../utilities/shrinking';

export interface TableViewHeaderProps extends TypographyProps {
  rightDetail?: ReactNode;
}

/** The title of a table. */
export const TableViewHeader = ({ rightDetail, style, ...titleProps }: TableViewHeaderProps) => (
  <HStack alignItems="center" justifyContent="space-between">
    <Typography
      variant="labelMedium"
      textColor="hint"
      role="heading"
      style={[shrinking, { paddingBottom: 8 }, style]}
      {...titleProps}
    />
    {rightDetail}
  </HStack>
);
