import type { ComponentProps } from 'react';
import {
  ListHeader,
  ListItemLeadingIcon,
  MaterialListContainer,
  MaterialListItem,
  selectAndroidOrIOS,
  TableViewCell,
  TableViewChevron,
  TableViewContainer,
  VStack,
  withDefaultProps,
} from '@/design-system';

/** Its title looks like those of the cards that may stand on the same page. */
function TitledTable({ title, ...tableProps }: ComponentProps<typeof TableViewContainer>) {
  if (!title) return <TableViewContainer {...tableProps} />;
  return (
    <VStack paddingTop={8}>
      <ListHeader>{title}</ListHeader>
      <TableViewContainer paddingTop={0} {...tableProps} />
    </VStack>
  );
}

// Settings as each phone has them: rows from edge to edge on Android, cells in round groups on iPhones. The cells
// are the direct children of their section, which finds its first and last one.
export const SettingsSection = selectAndroidOrIOS(MaterialListContainer, TitledTable);
export const SectionCell = selectAndroidOrIOS(MaterialListItem, TableViewCell);
export const SectionIcon = withDefaultProps(ListItemLeadingIcon, { size: 24 });
SectionIcon.displayName = 'SectionIcon';
/** Marks a cell that opens a page. Android has no mark for that. */
export const SectionChevron = selectAndroidOrIOS(() => null, TableViewChevron);
