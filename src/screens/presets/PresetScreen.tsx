import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { appState } from '@/platform/appState';
import { useSceneName } from '@/ui/controls/useSceneName';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { presetPage } from '@/ui/navigation/pagesAbout';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { AppBarContent } from '@/ui/screen/AppBarContent';
import { BottomButton } from '@/ui/screen/BottomButton';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { ScreenWithCustomAppBar } from '@/ui/screen/ScreenWithCustomAppBar';
import { useSave } from '@/ui/screen/useSave';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { HeaderButtonsPresetViewController } from './HeaderButtonsPresetViewController';
import { PresetView } from './PresetView';

/** The page of a light preset. */
export const PresetScreen = presetPage('PresetScreen', ({ preset }) => {
  const { t } = useTranslation();
  const { navigate, isFocused } = useRootSettingsNavigation();
  const { isSaving, save } = useSave();
  const name = useSceneName(preset);
  const isConnected = useIsNetworkConnected() ?? false;
  useEffect(() => {
    const { endTrial } = preset.light;
    // The phone may end the app in the background.
    const stop = appState.onChange((state) => void (state === 'background' && endTrial()));
    return () => {
      stop();
      void endTrial();
    };
  }, [preset]);
  const tellDevices = () => {
    void preset.light.onPressSaveToDevices();
    if (isFocused()) navigate('PresetProgressScreen', { presetId: preset.id });
  };
  return (
    <ScreenWithCustomAppBar
      testID={testIds.scene.container}
      modal={isIOS}
      collapsedTitle={name}
      AppBarContent={<AppBarContent title={name} />}
      headerRight={<HeaderButtonsPresetViewController preset={preset} />}
      ScreenOverlayContent={<NetworkToastViewController />}
      ScreenFooterComponent={
        (preset.members.openWork || preset.light.hasChanges) && (
          <BottomButton
            justifyContent="center"
            disabled={!isConnected}
            loading={isSaving}
            onPress={() => void save(preset.light.settle, tellDevices)}
          >
            {t(tk.settings.presets.light_settings.save)}
          </BottomButton>
        )
      }
    >
      <ScreenScrollView>
        <PresetView preset={preset} />
      </ScreenScrollView>
    </ScreenWithCustomAppBar>
  );
});
