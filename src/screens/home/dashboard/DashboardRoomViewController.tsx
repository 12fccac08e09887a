import { ScrollView } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, HStack, ListHeader, observerFC, VStack } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { ToggleIconButtonViewController } from '@/ui/device-icons/ToggleIconButtonViewController';
import { CARD_TILE_STYLE } from '@/ui/layout/rowLayout';
import { CardListItem, type CardListItemProps } from '@/ui/lists/CardListItem';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { useOpenGroup } from '../useOpenGroup';
import { useTileWidths } from './useTileWidths';

const strip = createViewStyle({ flexGrow: 0 });

/** The rooms that have something to switch. */
export const DashboardRoomViewController = observerFC('DashboardRoomVC', () => {
  const { t } = useTranslation();
  const rooms = useGroupStore()?.roomsWithControllableDevices ?? [];
  const open = useOpenGroup();
  const widths = useTileWidths();
  if (rooms.length === 0) return null;
  return (
    <VStack>
      <ListHeader>{t(tk.dashboard.room_title)}</ListHeader>
      <ScrollView horizontal showsHorizontalScrollIndicator={false} style={strip}>
        <HStack spacing={8} paddingHorizontal={16}>
          {rooms.map((room) => (
            <RoomListItemViewController key={room.id} room={room} onPressRoom={open} style={widths} />
          ))}
        </HStack>
      </ScrollView>
    </VStack>
  );
});

interface RoomListItemViewControllerProps extends Partial<CardListItemProps<Group>> {
  room: Group;
  onPressRoom: (room: Group) => void;
}

export const RoomListItemViewController = observerFC<RoomListItemViewControllerProps>(
  'RoomListItemVC',
  ({ room, onPressRoom, ...rowProps }) => {
    const toggle = useMigrationCheck(() => room.output.onPressToggleGenericOnOff());
    const {
      uiNameLabel,
      output: { isPowerOn },
    } = room;
    return (
      <CardListItem
        data={room}
        primary={uiNameLabel}
        inactive={!isPowerOn}
        withoutPadding
        testID={testIds.group.listItem}
        leftDetail={
          <ToggleIconButtonViewController
            item={room}
            onPress={() => toggle()}
            aria-label={uiNameLabel}
            style={CARD_TILE_STYLE}
            testID={testIds.group.control}
          />
        }
        onPress={onPressRoom}
        {...rowProps}
      />
    );
  },
);
