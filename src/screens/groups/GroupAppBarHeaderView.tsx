import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { ToggleIconButtonViewController } from '@/ui/device-icons/ToggleIconButtonViewController';
import { AppBarContent } from '@/ui/screen/AppBarContent';
import { useDeviceCountLabel } from './useDeviceCountLabel';

interface GroupAppBarHeaderProps {
  group: Group;
  /** Of devices; those that can be switched unless told otherwise. */
  count?: number;
}

/** The group that a page is about, with the button that switches it. */
export const GroupAppBarHeaderView = observerFC<GroupAppBarHeaderProps>(
  'GroupAppBarHeaderView',
  ({ group, count = group.actuatorDeviceCount }) => (
    <AppBarContent
      icon={<ToggleIconButtonViewController item={group} aria-label={group.uiNameLabel} />}
      title={group.uiNameLabel}
      subtitle={useDeviceCountLabel(count)}
    />
  ),
);
