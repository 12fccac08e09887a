/*
 * Finishes the draft of a new group: the user enters a name, may open the symbol page, and
 * confirms. Confirming hands two functions to save, one that creates the group and one that tells
 * its devices and moves on.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { groupPage } from '@/ui/navigation/pagesAbout';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useSave } from '@/ui/screen/useSave';
import { testIds } from '@/ui/testIds';
import { GroupNameViewController } from '../selection/GroupNameViewController';

/** The last step to a new group: its name and its symbol. */
export const GroupNamingScreen = groupPage('GroupNamingScreen', ({ group }) => {
  const { t } = useTranslation();
  const { navigate, dispatch } = useRootNavigation();
  const params = { groupId: group.id };
  const { save } = useSave();
  // The telling is started but not awaited, and the reset follows at once. The reset puts the
  // progress page on the groups tab, so going back doesn't lead into the finished creation steps.
  const tellDevices = () => {
    void group.draft.onPressCreateGroup();
    dispatch(
      ResetAction('TabGroups', [
        { name: 'RootGroupScreen', params: { screen: 'GroupCreationLoadingScreen', params } },
      ]),
    );
  };
  return (
    <GroupNameViewController
      group={group}
      onPressIcon={() => navigate('GroupIconScreen', params)}
      confirm={{
        label: t(tk.group_management.create),
        testID: testIds.group.creation.next,
        ios: { label: t(tk.common.add), testID: testIds.header.next },
        // create is passed without its object, so it has to work unbound.
        onPress: () => void save(group.draft.create, tellDevices),
      }}
    />
  );
});
