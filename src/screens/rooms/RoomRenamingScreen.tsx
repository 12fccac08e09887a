import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useSaveName } from '@/ui/naming/useSaveName';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';
import { GroupNameViewController } from '../selection/GroupNameViewController';

export const RoomRenamingScreen = groupPage('RoomRenamingScreen', ({ group: room }) => {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  return (
    <GroupNameViewController
      group={room}
      onPressIcon={() => navigate('RoomIconSelectionScreen', { groupId: room.id })}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.room.save,
        onPress: useSaveName(() => room.draft.onPressSave()),
      }}
    />
  );
});
