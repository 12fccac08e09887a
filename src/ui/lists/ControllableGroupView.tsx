import type { ComponentProps } from 'react';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { tk } from '@/i18n/tk';
import type { Group } from '@/network/groups/Group';
import { DevicesListItemView } from './DevicesListItemView';

interface ControllableGroupViewProps extends Partial<ComponentProps<typeof DevicesListItemView>> {
  group: Group;
}

/** The group that a sensor or a schedule acts on, to look at. */
export const ControllableGroupView = observerFC<ControllableGroupViewProps>(
  'ControllableGroupView',
  ({ group, ...viewProps }) => {
    const { t } = useTranslation();
    return (
      <DevicesListItemView
        name={group.isAllGroup ? t(tk.group_management.all_devices) : group.uiNameLabel}
        description={group.extentLabel}
        icon={group.iconType}
        {...viewProps}
      />
    );
  },
);
