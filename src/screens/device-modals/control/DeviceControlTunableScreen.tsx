/*
 * Puts a colour temperature control on a closable page, bounded by the kelvin limits that the
 * catalogue gives for the device type. The value comes from device.output and changes go straight
 * to device.output.light, with no draft in between: move while the value changes, release when the
 * slide is complete. Both calls carry a temperature and nothing else. The control is disabled
 * while the network isn't connected.
 */
import { getKelvinMax, getKelvinMin } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { TemperatureControlViewController } from '@/ui/controls/TemperatureControlViewController';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { ClosableScreen } from '@/ui/screen/ClosableScreen';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';

/** How warm the white of a light is. Its brightness stays. */
export const DeviceControlTunableScreen = devicePage('DeviceControlTunableScreen', ({ device }) => {
  const { t } = useTranslation();
  const isConnected = useIsNetworkConnected();
  return (
    <ClosableScreen title={t(tk.device_settings.temperature)}>
      <KeyboardAwareScreenScrollView>
        <TemperatureControlViewController
          value={device.output.uiTemperature}
          minValue={getKelvinMin(device.type)}
          maxValue={getKelvinMax(device.type)}
          disabled={!isConnected}
          onChangeValue={(temperature) => device.output.light.move({ temperature })}
          onSlidingComplete={(temperature) => device.output.light.release({ temperature })}
          testID={testIds.device.controls.temperature}
        />
      </KeyboardAwareScreenScrollView>
    </ClosableScreen>
  );
});
