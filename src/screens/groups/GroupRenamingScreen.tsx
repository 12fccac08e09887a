import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useSaveName } from '@/ui/naming/useSaveName';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';
import { GroupNameViewController } from '../selection/GroupNameViewController';

/** Gives a group another name or symbol. What isn't saved is forgotten. */
export const GroupRenamingScreen = groupPage('GroupRenamingScreen', ({ group }) => {
  const { t } = useTranslation();
  const { navigate, addListener } = useRootNavigation();
  useEffect(() => addListener('beforeRemove', () => group.draft.reset()), [addListener, group]);
  return (
    <GroupNameViewController
      group={group}
      backButton="close"
      onPressIcon={() => navigate('GroupIconScreen', { groupId: group.id })}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.group.actions.save.rename,
        ios: { testID: testIds.header.next },
        onPress: useSaveName(() => group.draft.onPressSave()),
      }}
    />
  );
});
