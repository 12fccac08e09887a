/*
 * Follows the telling of devices after an edit or a retry, and picks texts and exits by the
 * group's deletion state.
 */
import { groupPage } from '@/ui/navigation/pagesAbout';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { GroupProgressScreen, groupWork } from './GroupProgressScreen';

/** Also finishes what an earlier attempt left open, even of a group that is deleted. */
export const GroupLoadingEditScreen = groupPage(
  'GroupLoadingEditScreen',
  ({ group }) => {
    const { navigate, dispatch } = useRootNavigation();
    const close = () => dispatch(ResetAction('TabGroups'));
    // Any state other than 'prepare' counts as a deletion, which then ends on the groups tab
    // instead of the group's page. No onRetryLater is given, so that button does the same as
    // finishing.
    const isDeletion = group.uiDeletionState !== 'prepare';
    return (
      <GroupProgressScreen
        group={group}
        work={isDeletion ? groupWork.deletion : groupWork.edit}
        onFinish={isDeletion ? close : () => navigate('GroupScreen', { groupId: group.id })}
        onClose={close}
      />
    );
  },
  { isForDeleted: true },
);
