import type { ComponentType } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import type { ModuleTarget } from '@/mesh/formats/moduleTarget';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { testIds } from '@/ui/testIds';
import { withSelection } from '../../selection/withSelection';
import { GroupSelectionViewController, RoomSelectionViewController } from './GroupSelectionViewController';
import { SceneSelectionViewController } from './SceneSelectionViewController';
import type { TargetFlow } from './TargetFlow';

type TargetKind = 'group' | 'room' | 'scene';

interface KindOfTarget {
  title: TextKey;
  Options: ComponentType<{ onPressBack: () => void }>;
}

const { group_selection } = tk;
const kinds: Readonly<Record<TargetKind, KindOfTarget>> = {
  group: { title: group_selection.title, Options: GroupSelectionViewController },
  room: { title: group_selection.room_selection.title, Options: RoomSelectionViewController },
  scene: { title: group_selection.scenelist_title, Options: SceneSelectionViewController },
};

const idOf = (target: ModuleTarget | null, kind: TargetKind): string | undefined => {
  if (kind === 'scene') return target?.type === 'scene' ? target.sceneId : undefined;
  return target?.type === 'group' ? target.groupId : undefined;
};

/** Chooses the group, the room or the scene that a module acts on. */
export const TargetChoiceScreen = observerFC<{ kind: TargetKind; flow: TargetFlow }>(
  'TargetChoiceScreen',
  ({ kind, flow: { module, held, confirmText, connectGroup, connectScene } }) => {
    const { t } = useTranslation();
    const { goBack } = useRootNavigation();
    const { title, Options } = kinds[kind];
    const chosenId = kind === 'scene' ? module?.uiSceneId : module?.uiGroupId;
    return (
      <Screen
        title={t(title)}
        variant="center-aligned"
        modal={isIOS}
        confirm={withSelection(chosenId === idOf(held, kind) ? null : chosenId, {
          ...confirmText,
          testID: testIds.header.next,
          onPress: (id) => (kind === 'scene' ? connectScene(id) : connectGroup(id, kind === 'room')),
        })}
      >
        <Options onPressBack={() => goBack()} />
      </Screen>
    );
  },
);
