import { observer } from 'mobx-react-lite';
import type { ComponentType } from 'react';
import type { PresetScene } from '@/network/presets/PresetScene';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { usePresetSelection } from './usePresetSelection';

export interface PresetSliderProps {
  preset: PresetScene;
  disabled: boolean;
}

interface PresetEditScreenProps {
  title: string;
  Slider: ComponentType<PresetSliderProps>;
}

/** The page of one value of the selected preset. All lamps follow it live. */
export const PresetEditScreen = observer(function PresetEditScreen({ title, Slider }: PresetEditScreenProps) {
  const preset = usePresetSelection();
  const isConnected = useIsNetworkConnected() ?? false;
  if (!preset) return null;
  return (
    <ClosableScreen title={title} ScreenOverlayContent={<NetworkToastViewController />}>
      <KeyboardAwareScreenScrollView>
        <Slider preset={preset} disabled={!isConnected} />
      </KeyboardAwareScreenScrollView>
    </ClosableScreen>
  );
});
