import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { GroupProgressScreen, groupWork } from './GroupProgressScreen';

export function GroupDeletionScreen() {
  const { goBack, dispatch } = useRootNavigation();
  return (
    <GroupProgressScreen
      work={groupWork.deletion}
      onFinish={() => dispatch(ResetAction('TabGroups'))}
      onRetryLater={goBack}
      onClose={goBack}
    />
  );
}
