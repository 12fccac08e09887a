/*
 * Edits the name and symbol of an existing group in its draft. The symbol page writes to the same
 * draft, so one save covers both.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useForget } from '@/ui/screen/useForget';
import { useSave } from '@/ui/screen/useSave';
import { testIds } from '@/ui/testIds';
import { GroupNameViewController } from '../selection/GroupNameViewController';

/** Gives a group another name or symbol. */
export const GroupRenamingScreen = groupPage('GroupRenamingScreen', ({ group }) => {
  const { t } = useTranslation();
  const { navigate, goBack } = useRootNavigation();
  // Hands the draft's reset to useForget as a bare function, so reset has to work without its
  // object.
  useForget(group.draft.reset);
  const { save } = useSave();
  return (
    <GroupNameViewController
      group={group}
      backButton="close"
      onPressIcon={() => navigate('GroupIconScreen', { groupId: group.id })}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.group.actions.save.rename,
        ios: { testID: testIds.header.next },
        // The arrow function keeps group.draft as the receiver of onPressSave. goBack is handed to
        // save as well and isn't called here.
        onPress: () => void save(() => group.draft.onPressSave(), goBack),
      }}
    />
  );
});
