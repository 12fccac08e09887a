import type { ReactNode } from 'react';
import { ListItem, type ListItemProps } from './ListItem';

export interface SectionHeaderProps extends Omit<ListItemProps<void>, 'primary' | 'rightDetail'> {
  /** The title. */
  children?: ReactNode;
  rightDetailIcon?: ReactNode;
}

/** The title of a section that opens and closes. */
export const SectionHeader = ({ children, rightDetailIcon, ...itemProps }: SectionHeaderProps) => (
  <ListItem primary={children} rightDetail={rightDetailIcon} {...itemProps} />
);
SectionHeader.displayName = 'SectionHeader';
