import {
  ListItemLeadingIcon,
  MaterialListContainer,
  MaterialListItem,
  selectAndroidOrIOS,
  TableViewCell,
  TableViewChevron,
  TableViewContainer,
  withDefaultProps,
} from '@/design-system';

// Settings as each phone has them: rows from edge to edge on Android, cells in round groups on iPhones. The cells
// are the direct children of their section, which finds its first and last one.
export const SettingsSection = selectAndroidOrIOS(MaterialListContainer, TableViewContainer);
export const SectionCell = selectAndroidOrIOS(MaterialListItem, TableViewCell);
export const SectionIcon = withDefaultProps(ListItemLeadingIcon, { size: 24 });
SectionIcon.displayName = 'SectionIcon';
/** Marks a cell that opens a page. Android has no mark for that. */
export const SectionChevron = selectAndroidOrIOS(() => null, TableViewChevron);
