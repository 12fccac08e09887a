import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { ListItemLeadingButton } from '@/ui/device-icons/ListItemLeadingButton';
import { CARD_TILE_STYLE } from '@/ui/layout/rowLayout';
import { useMigrationNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useGroupStore, useOtaStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { MigrationListItemView } from './MigrationListItemView';

/** The rooms, of which the owner goes to one after the other. */
export const MigrationRoomScreen = observer(function MigrationRoomScreen() {
  const { t } = useTranslation();
  const { navigate } = useMigrationNavigation();
  const otaStore = useOtaStore();
  const open = (room: Group) => {
    otaStore.loadRoomUpdate(room);
    navigate('MigrationLoadingScreen');
  };
  return (
    <Screen title={t(tk.migration.room.title)} variant="center-aligned" modal={isIOS}>
      <ScreenFlatCustomList
        testID={testIds.room.list}
        data={useGroupStore()?.roomGroupsWithNodes}
        renderItem={({ item }) => <MigrationRoomListItemViewController room={item} onPress={open} />}
      />
    </Screen>
  );
});

interface MigrationRoomListItemProps {
  room: Group;
  onPress: (room: Group) => void;
}

const MigrationRoomListItemViewController = observerFC<MigrationRoomListItemProps>(
  'MigrationRoomListItemVC',
  ({ room, onPress }) => {
    const { t } = useTranslation();
    const { updated, updated_count } = tk.migration.room;
    const isMigrated = !room.contents.isMigrationRequired;
    const counts = {
      updatedDeviceCount: room.contents.migratedCount,
      deviceCount: room.contents.nodes.length,
    };
    return (
      <MigrationListItemView
        data={room}
        onPress={onPress}
        isMigrated={isMigrated}
        primary={room.uiNameLabel}
        secondary={isMigrated ? t(updated) : t(updated_count, counts)}
        testID={testIds.migration.room}
        leftDetail={
          <ListItemLeadingButton
            icon={room.iconType}
            enabled={false}
            inactive={isMigrated}
            style={CARD_TILE_STYLE}
            testID={testIds.group.control}
          />
        }
      />
    );
  },
);
