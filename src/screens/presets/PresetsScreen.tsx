import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { Screen } from '@/ui/screen/Screen';
import { ScreenFlatCustomList } from '@/ui/screen/ScreenFlatCustomList';
import { useSceneStore } from '@/ui/stores/storeHooks';
import { SceneListItemViewController } from '../home/SceneListItemViewController';

/** The light presets of the network. */
export const PresetsScreen = observer(function PresetsScreen() {
  const { t } = useTranslation();
  const { navigate } = useRootSettingsNavigation();
  const sceneStore = useSceneStore();
  return (
    <Screen title={t(tk.settings.presets.title)} variant="center-aligned" modal={isIOS}>
      <ScreenFlatCustomList
        data={sceneStore?.listPresetData ?? []}
        renderItem={({ item }) => (
          <SceneListItemViewController
            scene={item}
            onPress={() => navigate('PresetScreen', { presetId: item.id })}
          />
        )}
      />
    </Screen>
  );
});
