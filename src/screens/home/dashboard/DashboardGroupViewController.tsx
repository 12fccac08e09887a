import type { ViewProps } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { GroupListItemViewController } from '@/ui/switch-views/GroupListItemViewController';
import { useOpenGroup } from '../useOpenGroup';
import { TileGrid } from './TileGrid';

interface DashboardGroupViewControllerProps extends ViewProps {
  favoriteGroups: readonly Group[];
}

export const DashboardGroupViewController = observerFC<DashboardGroupViewControllerProps>(
  'DashboardGroupVC',
  ({ favoriteGroups, ...viewProps }) => {
    const { t } = useTranslation();
    const open = useOpenGroup();
    return (
      <TileGrid
        title={t(tk.favorites.filter.groups)}
        items={favoriteGroups}
        maxRows={2}
        renderTile={(group, paddingRight) => (
          <GroupListItemViewController
            group={group}
            onPressGroup={open}
            withoutPadding
            style={{ paddingRight }}
          />
        )}
        {...viewProps}
      />
    );
  },
);
