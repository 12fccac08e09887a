import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, useTheme, VStack } from '@/design-system';
import type { Scene } from '@/network/scenes/Scene';
import { BrightnessControl } from '@/ui/controls/BrightnessControl';
import { useEnv, useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { LightPresetsViewController } from '../groups/LightPresetsViewController';

/** Sets all ticked devices at once. The brightness is still being tried out. */
export const SceneLightControlsViewController = observerFC<{ scene: Scene }>(
  'SceneLightControlsVC',
  ({ scene }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const { isPrerelease } = useEnv();
    const isConnected = useIsNetworkConnected() ?? false;
    return (
      <VStack spacing={spacing(3)} paddingBottom={spacing(2)}>
        {isPrerelease ? (
          <VStack alignItems="center">
            <BrightnessControl
              value={scene.draft.uiLightness}
              label={t(tk.device_settings.brightness)}
              disabled={!isConnected}
              onComplete={scene.draft.onEndSetLightness}
              onPress={scene.draft.onPressUiToggle}
              testID={testIds.controls.brightnessSlider}
            />
          </VStack>
        ) : null}
        <LightPresetsViewController onPressPreset={scene.draft.onPressPreset} />
      </VStack>
    );
  },
);
