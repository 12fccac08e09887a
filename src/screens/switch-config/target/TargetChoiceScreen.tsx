/*
 * Shows one radio list for groups, rooms or scenes and applies the choice only when it is
 * confirmed. The chosen id starts from the module or from the flow's wish, lives in local state
 * while people try rows, and goes to connectGroup or connectScene on confirmation. What happens to
 * the device then is up to the flow, so sensors, remotes and switches can share this screen.
 */
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC, RadioButton } from '@/design-system';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { Placeholder } from '@/ui/results/Placeholder';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useGroupStore, useSceneStore } from '@/ui/stores/storeHooks';
import { GroupListItemViewController } from '@/ui/switch-views/GroupListItemViewController';
import { testIds } from '@/ui/testIds';
import { SelectableSceneListItem } from '../../selection/SelectableSceneListItem';
import { withSelection } from '../../selection/withSelection';
import type { TargetFlow } from './TargetFlow';

const { group_selection } = tk;
const { found, found_description } = group_selection.no_group;
/**
 * The texts for each kind: the page title, and what the placeholder says when the list is empty.
 * The keys also form the type of the kind prop, so a new kind needs an entry here first.
 */
const kinds = {
  group: { title: group_selection.title, none: { title: found, description: found_description } },
  room: { title: group_selection.room_selection.title, none: group_selection.room_selection.no_room },
  scene: { title: group_selection.scenelist_title, none: group_selection.scene_selection.no_scene },
} as const;

/**
 * Brings a target down to the id that the rows are compared with. Rooms and groups both have the
 * type 'group' and give their groupId; null or a target of another type gives undefined, which
 * matches no row.
 */
const idOf = (target: ModuleTarget | null): string | undefined => {
  if (target?.type === 'scene') return target.sceneId;
  return target?.type === 'group' ? target.groupId : undefined;
};

interface TargetChoiceProps {
  kind: keyof typeof kinds;
  flow: TargetFlow;
}

/** Chooses the group, the room or the scene that a module acts on. */
export const TargetChoiceScreen = observerFC<TargetChoiceProps>(
  'TargetChoiceScreen',
  ({ kind, flow: { module, wish, canRepeat, confirmText, connectGroup, connectScene } }) => {
    const { t } = useTranslation();
    const { goBack } = useRootNavigation();
    const groupStore = useGroupStore();
    const scenes = useSceneStore()?.listSceneData ?? [];
    const groups = (kind === 'room' ? groupStore?.roomGroups : groupStore?.listData) ?? [];
    // Scenes start from pickedSceneId of the module, groups and rooms from the wish. The
    // initialiser runs on the first render only, so a later change of the wish doesn't move the
    // selection under somebody's finger.
    const [chosenId, setChosenId] = useState(() => (kind === 'scene' ? module?.pickedSceneId : idOf(wish)));
    const pickScene = ({ id }: Scene) => {
      setChosenId(id);
      // Kept on the module too, so that the pick is still there when this page is opened again
      // before anything was confirmed.
      if (module) module.pickedSceneId = id;
    };
    const { title, none } = kinds[kind];
    // The starting id may belong to something that isn't in this list, such as a scene's id while
    // groups are shown. It must not be confirmed then, as no row would appear selected.
    const isOffered = (kind === 'scene' ? scenes : groups).some(({ id }) => id === chosenId);
    // With a wish for group 'a' and 'a' still chosen, this is true if canRepeat is false, and
    // confirm gets no id. Choosing 'b', or a canRepeat of true, lets the id through.
    const changesNothing = chosenId === idOf(wish) && !canRepeat;
    // Shared by both lists. The data stays the same when another row is picked, so extraData
    // carries the chosen id to make the rows draw again.
    const list = {
      role: 'radiogroup',
      extraData: chosenId,
      ListEmptyComponent: (
        <Placeholder title={t(none.title)} description={t(none.description)} onPress={() => goBack()} />
      ),
    } as const;
    return (
      <Screen
        title={t(title)}
        variant="center-aligned"
        modal={isIOS}
        confirm={withSelection(isOffered && !changesNothing ? chosenId : undefined, {
          ...confirmText,
          testID: testIds.header.next,
          // Both lists of groups end in connectGroup; the second argument is true only for rooms
          // and tells the flow to mark the target as one.
          onPress: (id) => (kind === 'scene' ? connectScene(id) : connectGroup(id, kind === 'room')),
        })}
      >
        {kind === 'scene' ? (
          <ScreenFlatCustomList
            {...list}
            testID={testIds.scene.container}
            data={scenes}
            renderItem={({ item }) => (
              <SelectableSceneListItem scene={item} isSelected={item.id === chosenId} onPress={pickScene} />
            )}
          />
        ) : (
          <ScreenFlatCustomList
            {...list}
            testID={testIds.group.container}
            data={groups}
            renderItem={({ item }) => (
              <GroupOption group={item} isSelected={item.id === chosenId} onSelect={setChosenId} />
            )}
          />
        )}
      </Screen>
    );
  },
);

interface GroupOptionProps {
  group: Group;
  isSelected: boolean;
  onSelect: (id: string) => void;
}

/** Its button switches the lights, so that people see which ones they are. */
const GroupOption = observerFC<GroupOptionProps>('GroupOption', ({ group, isSelected, onSelect }) => {
  // The row and its radio button share this handler, so pressing either only changes the local
  // choice.
  const select = () => onSelect(group.id);
  return (
    <GroupListItemViewController
      group={group}
      chooses
      onPressGroup={select}
      rightDetail={
        <RadioButton selected={isSelected} onPress={select} testID={testIds.group.creation.device} />
      }
    />
  );
});
