/*
 * Connects one brightness control to the output of a device. The value shown is read from that
 * output and each gesture goes back to it, to move, release or the toggle, so no state is kept
 * here.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { TextKey } from '@/i18n/TextKey';
import { BrightnessControl } from '@/ui/controls/BrightnessControl';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

interface BrightnessSliderProps {
  device: Device;
  label?: TextKey;
}

/** Dims a light and switches it. */
export const BrightnessSlider = observerFC<BrightnessSliderProps>(
  'BrightnessSlider',
  ({ device, label = tk.device_settings.brightness }) => {
    const { t } = useTranslation();
    // The connection hook is called while these props are built, so no early return may come
    // before it.
    return (
      <BrightnessControl
        value={device.output.uiLightness}
        onValueChange={(lightness) => device.output.light.move({ lightness })}
        onComplete={(lightness) => device.output.light.release({ lightness })}
        onPress={() => void device.output.onPressUiToggleDevice()}
        label={t(label)}
        disabled={!useIsNetworkConnected()}
        testID={testIds.controls.brightnessSlider}
      />
    );
  },
);
