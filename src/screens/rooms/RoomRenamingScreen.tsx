import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useGroupSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { GroupNameViewController } from '../selection/GroupNameViewController';

export const RoomRenamingScreen = observer(function RoomRenamingScreen() {
  const { t } = useTranslation();
  const { navigate, goBack } = useRootSettingsNavigation();
  const room = useGroupSelection();
  return (
    <GroupNameViewController
      onPressIcon={() => navigate('RoomIconSelectionScreen')}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.room.save,
        onPress: () => {
          void room?.onPressSave();
          goBack();
        },
      }}
    />
  );
});
