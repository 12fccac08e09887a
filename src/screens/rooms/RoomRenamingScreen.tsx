/*
 * Edits an existing room in the same form that names a new one. The draft's onPressSave does the
 * saving here, no store is told of the room, and goBack is the follow-up.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useForget } from '@/ui/screen/useForget';
import { useSave } from '@/ui/screen/useSave';
import { testIds } from '@/ui/testIds';
import { GroupNameViewController } from '../selection/GroupNameViewController';

export const RoomRenamingScreen = groupPage('RoomRenamingScreen', ({ group: room }) => {
  const { t } = useTranslation();
  const { navigate, goBack } = useRootSettingsNavigation();
  // reset is passed detached from the draft and must not rely on its receiver, unlike onPressSave,
  // which the arrow function below calls on the draft.
  useForget(room.draft.reset);
  const { save } = useSave();
  return (
    <GroupNameViewController
      group={room}
      onPressIcon={() => navigate('RoomIconSelectionScreen', { groupId: room.id })}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.room.save,
        onPress: () => void save(() => room.draft.onPressSave(), goBack),
      }}
    />
  );
});
