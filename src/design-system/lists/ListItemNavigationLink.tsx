/*
 * Passes its props on to `ListItem` and, on iOS, puts a chevron after `rightDetail`; elsewhere the
 * detail goes through unchanged. The chevron looks disabled when `enabled` is false or `disabled`
 * is true.
 */
import { isIOS } from '../utilities/platform';
import { HStack } from '../utilities/Stack';
import { ListItem, type ListItemProps } from './ListItem';
import { ListItemChevron } from './ListItemIcon';

/** A row that opens another page. */
export function ListItemNavigationLink<Data = unknown>({ rightDetail, ...itemProps }: ListItemProps<Data>) {
  const { enabled = true, disabled = false } = itemProps;
  const withChevron = (
    <HStack spacing={8} alignItems="center">
      {rightDetail}
      <ListItemChevron disabled={!enabled || disabled} />
    </HStack>
  );
  return <ListItem {...itemProps} rightDetail={isIOS ? withChevron : rightDetail} />;
}
ListItemNavigationLink.displayName = 'ListItemNavigationLink';
