/*
 * Shows the network's rooms as a list that leads to each room's page, with a way to add one. The
 * add action is built once and placed by platform: in the header on iOS, as a floating button on
 * Android.
 */
import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { AppBarButtonContainer, AppBarIconButton, isAndroid, isIOS, observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { CardListItem } from '@/ui/lists/CardListItem';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { useDeviceCountLabel } from '../groups/useDeviceCountLabel';
import { ButtonFabCompat } from '../home/ButtonFabCompat';
import { RoomListItemIcon } from './RoomListItemIcon';
import { useCreateRoom } from './useCreateRoom';

interface RoomListItemProps {
  room: Group;
  onPress: (room: Group) => void;
}

/**
 * A component of its own, so that the count label's hook is called once per row and not inside the
 * list's render callback. The room goes in as data beside a handler that takes a room, which lets
 * one handler serve all rows.
 */
const RoomListItem = observerFC<RoomListItemProps>('RoomListItem', ({ room, onPress }) => (
  <CardListItem
    inactive
    data={room}
    leftDetail={<RoomListItemIcon kind={room.icon.source} />}
    primary={room.uiNameLabel}
    secondary={useDeviceCountLabel(room.contents.listed.length)}
    onPress={onPress}
  />
));

/** The rooms of the network. */
export const RoomManagerScreen = observer(function RoomManagerScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  // May be missing, in which case the list gets undefined as its data.
  const groupStore = useGroupStore();
  // Shared by both forms of the button, which never render together, so the test id stays unique
  // on the page.
  const add = { testID: testIds.room.add, onPress: useCreateRoom() };
  const label = t(tk.room.management.add);
  // Passes just the id on; the room's page has to find the group by it.
  const open = (room: Group) => navigate('RoomScreen', { groupId: room.id });
  return (
    <Screen
      title={t(tk.room.management.title)}
      variant="center-aligned"
      modal={isIOS}
      headerRight={
        isIOS ? (
          <AppBarButtonContainer>
            <AppBarIconButton icon="ui/add" aria-label={label} {...add} />
          </AppBarButtonContainer>
        ) : null
      }
      ScreenOverlayContent={isAndroid ? <ButtonFabCompat iconKind="ui/add" label={label} {...add} /> : null}
    >
      <ScreenFlatCustomList
        testID={testIds.room.list}
        data={groupStore?.roomGroups}
        renderItem={({ item }) => <RoomListItem room={item} onPress={open} />}
      />
    </Screen>
  );
});
