/*
 * Shows the progress of telling devices about a new group. Both ways out reset the navigation to
 * the groups tab, so the creation steps don't stay behind; finishing also opens the new group's
 * page on top.
 */
import { groupPage } from '@/ui/navigation/pagesAbout';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { GroupProgressScreen, groupWork } from './GroupProgressScreen';

export const GroupCreationLoadingScreen = groupPage('GroupCreationLoadingScreen', ({ group }) => {
  const { dispatch } = useRootNavigation();
  const params = { groupId: group.id };
  return (
    <GroupProgressScreen
      group={group}
      work={groupWork.creation}
      onFinish={() => dispatch(ResetAction('TabGroups', [{ name: 'GroupScreen', params }]))}
      onClose={() => dispatch(ResetAction('TabGroups'))}
    />
  );
});
