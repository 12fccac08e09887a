import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, useTheme, VStack } from '@/design-system';
import type { PresetScene } from '@/network/scenes/Scene';
import { SceneActivationButton } from '@/ui/controls/SceneActivationButton';
import { useSceneIcon } from '@/ui/controls/useSceneIcon';
import { useSceneName } from '@/ui/controls/useSceneName';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { PresetSettingsView } from './PresetSettingsView';

/** Recalls a preset, and leads to what it consists of. */
export const PresetView = observerFC<{ preset: PresetScene }>('PresetView', ({ preset }) => {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const { navigate } = useRootSettingsNavigation();
  const { icon, color } = useSceneIcon(preset);
  const params = { presetId: preset.id };
  const isConnected = useIsNetworkConnected() ?? false;
  return (
    <VStack spacing={spacing(3)} paddingTop={spacing(3)}>
      <VStack alignItems="center">
        <SceneActivationButton
          icon={icon}
          backgroundColor={color}
          enabled={isConnected}
          onPress={() => void preset.onPressRecall()}
          aria-label={t(tk.common.spoken.activate, { name: useSceneName(preset) })}
          testID={testIds.preset.actions.recall}
        />
      </VStack>
      <PresetSettingsView
        preset={preset}
        onPressBrightness={() => navigate('PresetBrightnessScreen', params)}
        onPressTemperature={() => navigate('PresetTemperatureScreen', params)}
        onPressColor={() => navigate('PresetColorScreen', params)}
      />
    </VStack>
  );
});
