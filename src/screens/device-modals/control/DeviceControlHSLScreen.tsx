/*
 * Puts a colour control for hue and saturation on a closable page. The colour shown is read from
 * device.output, and changes go straight to device.output.light, so there is no draft and no save
 * step. A change calls move and the end of a slide calls release, both with the same two values.
 * Without a network connection the control is disabled but still shows the colour.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ColorControlViewController } from '@/ui/controls/ColorControlViewController';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** The colour of a light. Its brightness stays. */
export const DeviceControlHSLScreen = devicePage('DeviceControlHSLScreen', ({ device }) => {
  const { t } = useTranslation();
  const isConnected = useIsNetworkConnected();
  return (
    <ClosableScreen title={t(tk.device_settings.color)}>
      <KeyboardAwareScreenScrollView>
        <ColorControlViewController
          value={{ h: device.output.uiHue, s: device.output.uiSaturation }}
          disabled={!isConnected}
          onChangeValue={({ h, s }) => device.output.light.move({ hue: h, saturation: s })}
          onSlidingComplete={({ h, s }) => device.output.light.release({ hue: h, saturation: s })}
          testID={testIds.device.controls.color}
        />
      </KeyboardAwareScreenScrollView>
    </ClosableScreen>
  );
});
