/*
 * Draws one row of a radio list, marked when the group's id equals the module's uiGroupId.
 * Pressing the row or its radio button reaches the same handler of the module, so the row keeps no
 * selection of its own.
 */
import { observerFC, RadioButton } from '@/design-system';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import type { Group } from '@/network/groups/Group';
import { GroupListItemViewController } from '@/ui/switch-views/GroupListItemViewController';
import { testIds } from '@/ui/testIds';

interface GroupSelectionListItemProps {
  group: Group;
  /**
   * The handler is taken out of the module and called on its own, so it must work without being
   * called as a method.
   */
  deviceModule: Pick<DeviceModule, 'uiGroupId' | 'onPressSelectGroup'>;
}

/** A group or room to choose. Its button switches the lights, so that people see which ones they are. */
export const GroupSelectionListItemViewController = observerFC<GroupSelectionListItemProps>(
  'GroupSelectionCellItem',
  ({ group, deviceModule: { uiGroupId, onPressSelectGroup } }) => (
    <GroupListItemViewController
      group={group}
      onPressGroup={onPressSelectGroup}
      rightDetail={
        <RadioButton
          selected={group.id === uiGroupId}
          onPress={() => onPressSelectGroup(group)}
          testID={testIds.group.creation.device}
        />
      }
    />
  ),
);
