/*
 * Shows the progress of deleting a group. Finishing resets to the groups tab, while closing or
 * retrying later goes back one page. The isForDeleted option marks the page as one for deleted
 * groups too.
 */
import { groupPage } from '@/ui/navigation/pagesAbout';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { GroupProgressScreen, groupWork } from './GroupProgressScreen';

export const GroupDeletionScreen = groupPage(
  'GroupDeletionScreen',
  ({ group }) => {
    const { goBack, dispatch } = useRootNavigation();
    return (
      <GroupProgressScreen
        group={group}
        work={groupWork.deletion}
        onFinish={() => dispatch(ResetAction('TabGroups'))}
        onRetryLater={goBack}
        onClose={goBack}
      />
    );
  },
  { isForDeleted: true },
);
