import type { ComponentProps } from 'react';
import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { DevicesListItemView } from './DevicesListItemView';

interface ControllableGroupViewProps extends Partial<ComponentProps<typeof DevicesListItemView>> {
  group: Group;
}

/** The group that a sensor or a schedule acts on, to look at. */
export const ControllableGroupView = observerFC<ControllableGroupViewProps>(
  'ControllableGroupView',
  ({ group, ...viewProps }) => (
    <DevicesListItemView
      name={group.uiNameLabel}
      description={group.extentLabel}
      icon={group.iconType}
      {...viewProps}
    />
  ),
);
