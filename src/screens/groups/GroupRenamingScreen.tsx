import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useGroupSelection } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { GroupNameViewController } from '../selection/GroupNameViewController';

/** Gives a group another name or symbol. What isn't saved is forgotten. */
export const GroupRenamingScreen = observer(function GroupRenamingScreen() {
  const { t } = useTranslation();
  const { navigate, goBack, addListener } = useRootNavigation();
  const group = useGroupSelection();
  useEffect(() => addListener('beforeRemove', () => group?.resetUIGroupName()), [addListener, group]);
  return (
    <GroupNameViewController
      backButton="close"
      onPressIcon={() => navigate('GroupIconScreen')}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.group.actions.save.rename,
        ios: { testID: testIds.header.next },
        onPress: () => {
          void group?.onPressSave();
          goBack();
        },
      }}
    />
  );
});
