import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { useRootRoute } from '@/ui/navigation/useRootRoute';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { ScreenWithCustomAppBar } from '@/ui/screen/ScreenWithCustomAppBar';
import { useGroupStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { GroupAppBarHeaderView } from './GroupAppBarHeaderView';
import { GroupProblemToastViewController } from './GroupProblemToastViewController';
import { GroupViewController } from './GroupViewController';
import { HeaderButtonsGroupViewController } from './HeaderButtonsGroupViewController';
import { useOwnGroup } from './useOwnGroup';

/** The page of a group or room. Going to another one while it is open shows that one. */
export const GroupScreen = () => <GroupPage key={useRootRoute<'GroupScreen'>().params.groupId} />;

const GroupPage = observer(function GroupPage() {
  const groupStore = useGroupStore();
  const group = useOwnGroup();
  useEffect(() => {
    return () => {
      if (groupStore?.groupSelected === group) groupStore?.clearGroupSelection();
    };
  }, [groupStore, group]);
  if (!group) return null;
  const isGroup = group.type === 'group';
  return (
    <ScreenWithCustomAppBar
      testID={testIds.group.container}
      collapsedTitle={group.uiNameLabel}
      AppBarContent={<GroupAppBarHeaderView group={group} />}
      headerRight={isGroup ? <HeaderButtonsGroupViewController group={group} /> : null}
      ScreenOverlayContent={
        isGroup ? <GroupProblemToastViewController group={group} /> : <NetworkToastViewController />
      }
    >
      <KeyboardAwareScreenScrollView>
        <GroupViewController group={group} />
      </KeyboardAwareScreenScrollView>
    </ScreenWithCustomAppBar>
  );
});
