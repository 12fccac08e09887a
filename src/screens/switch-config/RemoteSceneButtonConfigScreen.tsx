/*
 * Assigns a scene, or none, to one button of a remote. The button's letter from the route is
 * turned into a position, and that position indexes the module's scene lists on reading and on
 * saving. A selection lives in local state until the user confirms. Saving hands it to the module
 * and, if the module holds a target, starts the configuration and follows it.
 */
import { useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { useSceneName } from '@/ui/controls/useSceneName';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { useRootRoute } from '@/ui/navigation/useRootRoute';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useDeviceModuleSelection, useSceneStore } from '@/ui/stores/storeHooks';
import { RemoteSceneButtonOptionViewController } from '@/ui/switch-views/RemoteSceneButtonOptionViewController';
import { testIds } from '@/ui/testIds';
import { sceneButtonsOf } from '../device/controls/remoteButtons';
import { useFollowConfiguration } from './useFollowConfiguration';

/** Chooses the scene that a button of a remote recalls. */
export const RemoteSceneButtonConfigScreen = observerFC('RemoteSceneButtonConfigScreen', () => {
  const { t } = useTranslation();
  const follow = useFollowConfiguration();
  const { button } = useRootRoute<'RemoteSceneButtonConfigScreen'>().params;
  const sceneStore = useSceneStore();
  const module = useDeviceModuleSelection();
  const buttons = module ? sceneButtonsOf(module.device) : [];
  const position = buttons.findIndex(({ letter }) => letter === button);
  // A pending choice goes before the list of scene ids. Since ?? passes over null and undefined
  // but not 0, a choice of 0 counts as "no scene": with 0 chosen and 7 in the list, nothing is
  // selected, not scene 7.
  const sceneNumber = module?.sceneChoice?.[position] ?? module?.sceneIdList?.[position];
  const former = sceneNumber ? sceneStore?.findSceneByNumber(sceneNumber) : undefined;
  // Takes the former scene of the first render as its start. Former itself is worked out anew on
  // each render, so the two can be compared for the confirm button.
  const [selectedScene, select] = useState(former);
  // A letter that isn't among the buttons gives -1. The return stands after the hooks because
  // their order must be the same on each render.
  if (!module || !sceneStore || position < 0) return null;

  // No scene is written as number 0, the value that is read back as "none" above. The choice must
  // be handed over before the configuration starts, and without a held target no configuration
  // starts.
  const save = () => {
    module.chooseButtonScene(position, selectedScene?.sceneNumber ?? 0);
    if (!module.held) return;
    module.onPressStartConfiguration();
    follow(module);
  };
  const options = { selectedScene, onSelect: select };
  return (
    <Screen
      title={t(buttons[position]!.label)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
      confirm={{
        label: t(tk.common.save),
        testID: testIds.header.next,
        ios: { label: t(tk.common.done), testID: testIds.header.next },
        // What the remote didn't learn yet can be sent again.
        disabled: selectedScene === former && !module.hasChanges,
        onPress: save,
      }}
    >
      <ScreenScrollView>
        <SettingsSection>
          <RemoteSceneButtonOptionViewController
            name={t(tk.device.remote.buttons.none)}
            selectedScene={selectedScene}
            onSelect={() => select(undefined)}
          />
        </SettingsSection>
        <SceneOptions title={t(tk.device.control.presets)} scenes={sceneStore.listPresetData} {...options} />
        <SceneOptions
          title={t(tk.group_management.scene.label)}
          scenes={sceneStore.listSceneData}
          {...options}
        />
      </ScreenScrollView>
    </Screen>
  );
});

interface SceneOptionProps {
  selectedScene?: Scene;
  onSelect: (scene: Scene) => void;
}

/**
 * An empty list gives no section, so that no title stands over nothing.
 */
const SceneOptions = ({
  title,
  scenes,
  ...options
}: SceneOptionProps & { title: string; scenes: readonly Scene[] }) =>
  scenes.length === 0 ? null : (
    <SettingsSection title={title}>
      {scenes.map((scene) => (
        <SceneOption key={scene.id} scene={scene} {...options} />
      ))}
    </SettingsSection>
  );

/**
 * A component of its own because useSceneName is a hook, which must not be called inside the map
 * callback of a list that can change in length.
 */
const SceneOption = observerFC<SceneOptionProps & { scene: Scene }>(
  'SceneOption',
  ({ scene, selectedScene, onSelect }) => (
    <RemoteSceneButtonOptionViewController
      name={useSceneName(scene)}
      scene={scene}
      selectedScene={selectedScene}
      onSelect={() => onSelect(scene)}
    />
  ),
);
