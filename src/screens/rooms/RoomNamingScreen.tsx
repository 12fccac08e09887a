import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useGroupSelection, useProvisionStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { GroupNameViewController } from '../selection/GroupNameViewController';

/** Names a new room. A device that is being added moves in. */
export const RoomNamingScreen = observer(function RoomNamingScreen() {
  const { t } = useTranslation();
  const { navigate, goBack } = useRootSettingsNavigation();
  const provisionStore = useProvisionStore();
  const room = useGroupSelection();
  return (
    <GroupNameViewController
      onPressIcon={() => navigate('RoomIconSelectionScreen')}
      confirm={{
        label: t(tk.room.create.button_title),
        testID: testIds.room.create,
        ios: { label: t(tk.common.done), testID: testIds.header.next },
        onPress: () => {
          if (!room) return;
          void room.onPressSaveRoom();
          provisionStore.onChangeRoom(room.id);
          goBack();
        },
      }}
    />
  );
});
