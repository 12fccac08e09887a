import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import type { Scene } from '@/network/scenes/Scene';
import { SceneButtonViewController, sceneButtonInCell } from '../controls/SceneButtonViewController';
import { ChoiceCell } from '../lists/ChoiceCell';

interface RemoteSceneButtonOptionProps {
  name: string;
  /** Without one, the row stands for no scene. */
  scene?: Scene;
  selectedScene?: Scene;
  /** Where the row's button shows the scene. */
  group?: Group;
  onSelect: () => void;
  testID?: string;
}

/** One of the scenes from which a button, a gesture or a schedule gets its own. Its button lets people try it. */
export const RemoteSceneButtonOptionViewController = observerFC<RemoteSceneButtonOptionProps>(
  'RemoteSceneButtonOptionVC',
  ({ name, scene, selectedScene, group, onSelect, testID }) => (
    <ChoiceCell
      primary={name}
      leftDetail={scene && <SceneButtonViewController scene={scene} group={group} {...sceneButtonInCell} />}
      buttonAt={scene && 'start'}
      isSelected={selectedScene === scene}
      onPress={onSelect}
      testID={testID}
    />
  ),
);
