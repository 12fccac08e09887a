/*
 * Lists the presets of the scene store as rows, marks the chosen one and reports a press with the
 * whole preset, not just its number. Without a scene store the section keeps its title and has no
 * rows.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import type { PresetScene } from '@/network/scenes/Scene';
import { sceneName } from '@/network/scenes/sceneName';
import { SettingsSection } from '../lists/settingsSections';
import { useSceneStore } from '../stores/storeHooks';
import { RemoteSceneButtonOptionViewController } from './RemoteSceneButtonOptionViewController';

interface PresetOptionsProps {
  /** Of the chosen preset, if one is chosen. */
  sceneNumber?: number;
  onSelect: (preset: PresetScene) => void;
  group: Group;
  testID?: string;
}

/** The network's light presets, of which one can be the action on a group. */
export const PresetOptions = observerFC<PresetOptionsProps>(
  'PresetOptions',
  ({ sceneNumber, onSelect, group, testID }) => {
    const { t } = useTranslation();
    const sceneStore = useSceneStore();
    // Compares with undefined, so a scene number 0 would be looked up, too. The rows compare
    // scenes by identity: one is marked only if the store returns the same object here as in
    // `listPresetData`.
    const selectedScene = sceneNumber === undefined ? undefined : sceneStore?.findSceneByNumber(sceneNumber);
    return (
      <SettingsSection title={t(tk.device.wallswitch.preset)}>
        {sceneStore?.listPresetData.map((preset) => (
          <RemoteSceneButtonOptionViewController
            key={preset.id}
            name={sceneName(preset, t)}
            scene={preset}
            selectedScene={selectedScene}
            group={group}
            onSelect={() => onSelect(preset)}
            testID={testID}
          />
        ))}
      </SettingsSection>
    );
  },
);
