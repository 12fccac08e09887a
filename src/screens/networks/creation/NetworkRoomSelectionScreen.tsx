/*
 * Lists the rooms that a new network can start with, and saves the network on confirmation. The
 * choices and added rooms live in the draft of newNetwork, while the page itself keeps only
 * whether a save is running and the room count it last scrolled for. A successful save switches to
 * project mode and opens the success page; otherwise an alert appears and the page stays.
 */
import { useIsFocused } from '@react-navigation/native';
import { observer } from 'mobx-react-lite';
import { useEffect, useRef, useState } from 'react';
import type { SectionList } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { renderSectionHeader } from '@/ui/screen/renderSectionHeader';
import { Screen } from '@/ui/screen/Screen';
import { ScreenSectionCustomList } from '@/ui/screen/ScreenSectionCustomList';
import { useAlert } from '@/ui/screen/useAlert';
import { useAppStore, useNetworkStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { NewRoomButton } from '../../rooms/NewRoomButton';
import { RoomSelectionListItem } from './RoomSelectionListItem';

/** The second and last step to a new network: the rooms that it starts with. */
export const NetworkRoomSelectionScreen = observer(function NetworkRoomSelectionScreen() {
  const { t } = useTranslation();
  const navigation = useRootSettingsNavigation();
  const { navigate } = navigation;
  const alert = useAlert();
  const appStore = useAppStore();
  const networkStore = useNetworkStore();
  const network = networkStore.newNetwork;
  // True while the save runs. It disables the button, so a second press can't save the network
  // again.
  const [isCreating, setCreating] = useState(false);

  // A room of the user's own stands at the top, and its maker comes back to the end of the list.
  const list = useRef<SectionList>(null);
  const isFocused = useIsFocused();
  const roomCount = network?.draft.uiRooms.length;
  // The count that the list last scrolled for. It starts with the count at mount, so the first
  // showing doesn't scroll, and it is a ref because changing it needs no new render.
  const shownCount = useRef(roomCount);
  useEffect(() => {
    // A change behind another page isn't noted until the focus returns. With 8 rooms noted and one
    // added on the naming page, the count is 9 on return, so the list jumps to the top and 9 is
    // noted.
    if (!isFocused || roomCount === shownCount.current) return;
    shownCount.current = roomCount;
    list.current?.getScrollResponder()?.scrollTo({ y: 0, animated: false });
  }, [isFocused, roomCount]);

  // Whoever goes back from the success before its page is there finds nothing left to choose.
  useEffect(
    () =>
      navigation.addListener('focus', () => {
        // The store is read when the focus comes, so this sees the present newNetwork and not the
        // one from the render.
        if (!networkStore.newNetwork) navigation.dispatch(ResetAction('TabSetup'));
      }),
    [navigation, networkStore],
  );

  const create = async () => {
    if (!network) return;
    setCreating(true);
    const isStored = await network.draft.onPressSave();
    setCreating(false);
    if (isStored) {
      // The network settings show their rooms row in this mode only.
      appStore.onSelectMode('project');
      navigate('NetworkSuccessScreen');
      return;
    }
    const { title, description } = tk.network_manager.create.error;
    alert({ title: t(title), message: t(description), buttons: [{ text: t(tk.common.done) }] });
  };

  return (
    <Screen
      title={t(tk.room.management.title)}
      variant="center-aligned"
      modal={isIOS}
      confirm={{
        label: t(tk.network_manager.create.button),
        testID: testIds.network.create.next,
        disabled: !network?.draft.uiIsRoomSelected || isCreating,
        loading: isCreating,
        ios: { label: t(tk.common.create) },
        onPress: create,
      }}
    >
      <ScreenSectionCustomList
        ref={list as never}
        testID={testIds.network.create.roomSelectionContainer}
        sections={network?.draft.roomSelectionSectionData ?? []}
        keyExtractor={(_, index) => String(index)}
        renderSectionHeader={renderSectionHeader}
        renderItem={({ item }) => <RoomSelectionListItem room={item} />}
        ListFooterComponent={
          <NewRoomButton
            title={t(tk.network_manager.rooms.custom.create)}
            onPress={() => {
              if (!network) return;
              // The naming page is empty without newUIRoom, so the room is set before the page
              // opens.
              network.draft.setNewUIRoom();
              navigate('NetworkRoomNamingScreen');
            }}
          />
        }
      />
    </Screen>
  );
});
