import { observer } from 'mobx-react-lite';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useGroupSelection } from '@/ui/stores/storeHooks';
import { GroupProgressScreen, groupWork } from './GroupProgressScreen';

export const GroupCreationLoadingScreen = observer(function GroupCreationLoadingScreen() {
  const { dispatch } = useRootNavigation();
  const groupId = useGroupSelection()?.id ?? '';
  return (
    <GroupProgressScreen
      work={groupWork.creation}
      onFinish={() => dispatch(ResetAction('TabGroups', [{ name: 'GroupScreen', params: { groupId } }]))}
      onClose={() => dispatch(ResetAction('TabGroups'))}
    />
  );
});
