import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { ToggleIconButtonViewController } from '@/ui/device-icons/ToggleIconButtonViewController';
import { AppBarContent } from '@/ui/screen/AppBarContent';

interface GroupAppBarHeaderProps {
  group: Group;
  /** As a rule how many devices can be switched there. */
  subtitle?: string;
}

/** The group that a page is about, with the button that switches it. */
export const GroupAppBarHeaderView = observerFC<GroupAppBarHeaderProps>(
  'GroupAppBarHeaderView',
  ({ group, subtitle = group.extentLabel }) => (
    <AppBarContent
      icon={<ToggleIconButtonViewController item={group} aria-label={group.uiNameLabel} />}
      title={group.uiNameLabel}
      subtitle={subtitle}
    />
  ),
);
