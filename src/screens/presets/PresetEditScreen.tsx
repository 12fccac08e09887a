import type { ComponentType } from 'react';
import { observerFC } from '@/design-system';
import type { PresetLight } from '@/network/presets/PresetLight';
import type { PresetScene } from '@/network/scenes/Scene';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { useForget } from '@/ui/screen/useForget';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';

export interface PresetSliderProps {
  light: PresetLight;
  disabled: boolean;
}

interface PresetEditScreenProps {
  preset: PresetScene;
  title: string;
  Slider: ComponentType<PresetSliderProps>;
}

/** The page of one value of a preset. All lamps follow it live. */
export const PresetEditScreen = observerFC<PresetEditScreenProps>(
  'PresetEditScreen',
  ({ preset, title, Slider }) => {
    const isConnected = useIsNetworkConnected() ?? false;
    useForget(preset.light.draft.forget);
    return (
      <ClosableScreen title={title} ScreenOverlayContent={<NetworkToastViewController />}>
        <KeyboardAwareScreenScrollView>
          <Slider light={preset.light} disabled={!isConnected} />
        </KeyboardAwareScreenScrollView>
      </ClosableScreen>
    );
  },
);
