import { useState } from 'react';
import { observerFC } from '@/design-system';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { testIds } from '@/ui/testIds';
import { GroupNameViewController } from '../../selection/GroupNameViewController';
import type { NewGroupProps } from './TargetFlow';

/** Names the group of the devices that a module acts on. */
export const NewGroupNamingScreen = observerFC<NewGroupProps>(
  'NewGroupNamingScreen',
  ({ group, flow: { confirmText, connectNewGroup } }) => {
    const { navigate } = useRootNavigation();
    const [isStoring, setStoring] = useState(false);
    const connect = async () => {
      setStoring(true);
      await connectNewGroup(group);
      setStoring(false);
    };
    return (
      <GroupNameViewController
        group={group}
        onPressIcon={() => navigate('GroupIconScreen', { groupId: group.id })}
        confirm={{
          ...confirmText,
          testID: testIds.header.next,
          ...(isStoring && { disabled: true }),
          onPress: () => void connect(),
        }}
      />
    );
  },
);
