/*
 * Lists the scenes of the scene store as radio options and hands the chosen one to the schedule
 * being edited. The choice stays in local state while the user taps through the list, and reaches
 * the edit only through confirmScene when the header button is pressed. Each row asks useLimitText
 * about the scene's devices and lets the answer change how it is drawn.
 */
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { useRootScheduleNavigation } from '@/ui/navigation/useRootNavigation';
import { Placeholder } from '@/ui/results/Placeholder';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useSceneStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { SelectableSceneListItem } from '../selection/SelectableSceneListItem';
import { withSelection } from '../selection/withSelection';
import { nextButton } from './nextButton';
import { useScheduleEdit } from './ScheduleEditContext';
import { useConfirmTarget } from './useConfirmTarget';
import { useLimitText } from './useLimitText';

interface SceneOptionProps {
  scene: Scene;
  isSelected: boolean;
  onPress: (scene: Scene) => void;
}

const SceneOption = observerFC<SceneOptionProps>('SceneOption', (option) => {
  // Any limit props are spread after the option's own, so they win where both set the same prop,
  // and rightDetail is emptied along with them. Without a limit the row keeps its own props
  // untouched.
  const limit = useLimitText(option.scene.members.devices);
  return <SelectableSceneListItem {...option} {...(limit && { ...limit, rightDetail: null })} />;
});

/** Chooses the scene that a schedule recalls. */
export const ScheduleSceneSelectionScreen = observer(function ScheduleSceneSelectionScreen() {
  const { t } = useTranslation();
  const { goBack } = useRootScheduleNavigation();
  const { confirmScene } = useConfirmTarget();
  const { sceneNumber } = useScheduleEdit();
  const sceneStore = useSceneStore();
  // The initializer runs on the first render only, so later changes of sceneNumber don't move the
  // selection. It compares with undefined rather than testing for truth, so every defined number
  // is looked up. A number whose scene can't be found starts with nothing selected.
  const [selected, setSelected] = useState(() =>
    sceneNumber === undefined ? undefined : sceneStore?.findSceneByNumber(sceneNumber),
  );
  const { title, description } = tk.group_selection.scene_selection.no_scene;
  return (
    <Screen
      title={t(tk.group_selection.scenelist_title)}
      variant="center-aligned"
      modal={isIOS}
      confirm={withSelection(selected, { ...nextButton(t), onPress: confirmScene })}
    >
      <ScreenFlatCustomList
        role="radiogroup"
        testID={testIds.scene.container}
        data={sceneStore?.listSceneData ?? []}
        renderItem={({ item }) => (
          <SceneOption scene={item} isSelected={item === selected} onPress={setSelected} />
        )}
        extraData={selected}
        ListEmptyComponent={
          <Placeholder title={t(title)} description={t(description)} onPress={() => goBack()} />
        }
      />
    </Screen>
  );
});
