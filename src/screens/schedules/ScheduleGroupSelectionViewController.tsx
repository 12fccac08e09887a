/*
 * Lists groups as radio options and reports the id of the pressed one. The selection is owned by
 * the caller: it comes in as selectedGroupId and changes only through onSelectGroupId. A group
 * that has reached a limit, judged by its devices, stays in the list but loses its radio button.
 */
import { observerFC, RadioButton } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { Placeholder } from '@/ui/results/Placeholder';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { GroupListItemViewController } from '@/ui/switch-views/GroupListItemViewController';
import { testIds } from '@/ui/testIds';
import { useLimitText } from './useLimitText';

interface GroupOptionProps {
  group: Group;
  /**
   * Undefined as long as nothing is chosen, in which case no option is marked.
   */
  selectedGroupId?: string;
  onSelectGroupId: (id: string) => void;
}

const GroupOption = observerFC<GroupOptionProps>(
  'GroupOption',
  ({ group, selectedGroupId, onSelectGroupId }) => {
    // Doubles as a flag and as a set of row props. It is spread last, so what it carries replaces
    // the props set before it.
    const limit = useLimitText(group.members.devices);
    const select = () => onSelectGroupId(group.id);
    return (
      <GroupListItemViewController
        group={group}
        secondary={undefined}
        chooses
        onPress={select}
        rightDetail={
          limit ? null : (
            <RadioButton
              selected={group.id === selectedGroupId}
              onPress={select}
              testID={testIds.group.creation.device}
            />
          )
        }
        {...limit}
      />
    );
  },
);

/**
 * The group is left out because the list supplies it per row; the other option props pass through
 * to each row unchanged.
 */
interface ScheduleGroupSelectionProps extends Omit<GroupOptionProps, 'group'> {
  groups: readonly Group[];
  whenEmpty: Record<'title' | 'description', string>;
  /**
   * Called from the placeholder of an empty list, where going back is the action on offer.
   */
  onPressBack: () => void;
}

/** Groups or rooms, of which a schedule acts on one. */
export const ScheduleGroupSelectionViewController = observerFC<ScheduleGroupSelectionProps>(
  'ScheduleGroupSelectionVC',
  ({ groups, whenEmpty, onPressBack, ...option }) => (
    <ScreenFlatCustomList
      role="radiogroup"
      testID={testIds.group.container}
      data={groups}
      renderItem={({ item }) => <GroupOption group={item} {...option} />}
      ListEmptyComponent={<Placeholder {...whenEmpty} onPress={onPressBack} />}
    />
  ),
);
