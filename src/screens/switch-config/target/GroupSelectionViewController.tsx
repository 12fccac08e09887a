/*
 * Offers the groups or the rooms of the network as a radio list for the selected module. The two
 * exported components differ only in the store list they read and in the texts of their
 * placeholder, and both leave the drawing to GroupOptions. A pressed row goes straight to the
 * module's own handler, without a confirm button in between.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { Placeholder } from '@/ui/results/Placeholder';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useDeviceModuleSelection, useGroupStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { GroupSelectionListItemViewController } from './GroupSelectionListItemViewController';

interface SelectionProps {
  /** For somebody who finds nothing to choose. */
  onPressBack: () => void;
}

/** The groups of the network, of which a module acts on one. */
export const GroupSelectionViewController = observerFC<SelectionProps>(
  'GroupSelectionVC',
  ({ onPressBack }) => {
    const { t } = useTranslation();
    // These texts lie directly under no_group, while those for rooms sit one level deeper, under
    // room_selection.
    const { found, found_description } = tk.group_selection.no_group;
    return (
      <GroupOptions
        groups={useGroupStore()?.listData ?? []}
        placeholder={
          <Placeholder title={t(found)} description={t(found_description)} onPress={onPressBack} />
        }
      />
    );
  },
);

/** The rooms of the network, of which a module acts on one. */
export const RoomSelectionViewController = observerFC<SelectionProps>(
  'RoomSelectionVC',
  ({ onPressBack }) => {
    const { t } = useTranslation();
    const { title, description } = tk.group_selection.room_selection.no_room;
    return (
      <GroupOptions
        groups={useGroupStore()?.roomGroups ?? []}
        placeholder={<Placeholder title={t(title)} description={t(description)} onPress={onPressBack} />}
      />
    );
  },
);

interface GroupOptionsProps {
  /**
   * An empty array brings up the placeholder. A missing group store looks the same, because both
   * callers turn it into an empty array.
   */
  groups: readonly Group[];
  placeholder: React.ReactElement;
}

const GroupOptions = observerFC<GroupOptionsProps>('GroupOptions', ({ groups, placeholder }) => {
  const deviceModule = useDeviceModuleSelection();
  // Without a selected module there is nothing a press could change, so neither the rows nor the
  // placeholder are drawn.
  if (!deviceModule) return null;
  return (
    <ScreenFlatCustomList
      role="radiogroup"
      testID={testIds.group.container}
      data={groups}
      renderItem={({ item }) => (
        <GroupSelectionListItemViewController group={item} deviceModule={deviceModule} />
      )}
      ListEmptyComponent={placeholder}
    />
  );
});
