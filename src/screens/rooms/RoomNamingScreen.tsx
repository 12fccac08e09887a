/*
 * Lets a room get its name and icon in the shared name form and creates it on confirmation. The
 * follow-up handed to save passes the new room's id to the provisioning and EnOcean stores and
 * then leaves the page.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useSave } from '@/ui/screen/useSave';
import { useEnoceanConfigurationStore, useProvisionStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { GroupNameViewController } from '../selection/GroupNameViewController';

/** Names a new room. A device that is being added moves in. */
export const RoomNamingScreen = groupPage('RoomNamingScreen', ({ group: room }) => {
  const { t } = useTranslation();
  const { navigate, goBack } = useRootSettingsNavigation();
  const provisionStore = useProvisionStore();
  const enoceanConfigurationStore = useEnoceanConfigurationStore();
  const { save } = useSave();
  return (
    <GroupNameViewController
      group={room}
      onPressIcon={() => navigate('RoomIconSelectionScreen', { groupId: room.id })}
      confirm={{
        label: t(tk.room.create.button_title),
        testID: testIds.room.create,
        ios: { label: t(tk.common.done), testID: testIds.header.next },
        // create is handed over as a bare function, so it has to work without being called as a
        // method of the draft.
        onPress: () =>
          void save(room.draft.create, () => {
            // Both stores get the id without a check for a device being added, and before goBack,
            // so the page that returns finds the room already set.
            provisionStore.onChangeRoom(room.id);
            enoceanConfigurationStore.setRoomId(room.id);
            goBack();
          }),
      }}
    />
  );
});
