import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { ColorControlViewController } from '@/ui/controls/ColorControlViewController';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { useDeviceSelection, useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** The colour of a light. Its brightness stays. */
export const DeviceControlHSLScreen = observerFC('DeviceControlHSLScreen', () => {
  const { t } = useTranslation();
  const isConnected = useIsNetworkConnected();
  const device = useDeviceSelection();
  if (!device) return null;
  return (
    <ClosableScreen title={t(tk.device_settings.color)}>
      <KeyboardAwareScreenScrollView>
        <ColorControlViewController
          value={{ h: device.output.uiHue, s: device.output.uiSaturation }}
          disabled={!isConnected}
          onChangeValue={({ h, s }) => device.output.onSetHslDebounced(device.output.uiLightness, h, s)}
          onSlidingComplete={({ h, s }) => device.output.onEndSetHsl(device.output.uiLightness, h, s)}
          testID={testIds.device.controls.color}
        />
      </KeyboardAwareScreenScrollView>
    </ClosableScreen>
  );
});
