import { observer } from 'mobx-react-lite';
import { ResetAction } from '@/ui/navigation/resetActions';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { useGroupSelection } from '@/ui/stores/storeHooks';
import { GroupProgressScreen, groupWork } from './GroupProgressScreen';

/** Also finishes what an earlier attempt left open, even of a group that is deleted. */
export const GroupLoadingEditScreen = observer(function GroupLoadingEditScreen() {
  const { navigate, dispatch } = useRootNavigation();
  const group = useGroupSelection();
  const close = () => dispatch(ResetAction('TabGroups'));
  if (group && group.uiDeletionState !== 'prepare') {
    return <GroupProgressScreen work={groupWork.deletion} onFinish={close} onClose={close} />;
  }
  return (
    <GroupProgressScreen
      work={groupWork.edit}
      onFinish={() => navigate('GroupScreen', { groupId: group?.id ?? '' })}
      onClose={close}
    />
  );
});
