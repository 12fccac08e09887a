/*
 * Gives the draft group its name and icon, then passes it to connectNewGroup of the flow. The icon
 * is chosen on a page of its own, which gets just the group's id.
 */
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
    return (
      <GroupNameViewController
        group={group}
        onPressIcon={() => navigate('GroupIconScreen', { groupId: group.id })}
        confirm={{
          ...confirmText,
          testID: testIds.header.next,
          // The promise is dropped on purpose with void, as the button doesn't wait for it.
          onPress: () => void connectNewGroup(group),
        }}
      />
    );
  },
);
