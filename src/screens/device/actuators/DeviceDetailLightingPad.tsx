/*
 * Lists the lamp's virtual devices in two sections, lights and sensors, and offers a button that
 * turns the sensor on or off. The lightingPadSensor setting drives both: it decides whether the
 * sensors are listed and which way the button switches. A press passes the migration check, then
 * saves the opposite value.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, useTheme, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { WarningTextButton } from '@/ui/buttons/WarningTextButton';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useLogger } from '@/ui/screen/useLogger';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { DeviceSection } from '../boxes/DeviceSection';
import { DeviceDetailScreenWithAppBar } from '../frame/DeviceDetailScreenWithAppBar';

/** A lamp with two lights and a sensor, which can be switched off. */
export const DeviceDetailLightingPad = observerFC<{ device: Device }>(
  'DeviceDetailLightingPad',
  ({ device }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const logger = useLogger('DeviceDetailLightingPad');
    const isConnected = useIsNetworkConnected();
    const isSensorEnabled = device.settings.get('lightingPadSensor');
    // Saves the opposite of the value that was read in this render: true leads to false, and a
    // value that is not set leads to true. A failed save is only logged, and the page goes on
    // showing what the settings hold.
    const switchSensor = useMigrationCheck(() => {
      device.settings
        .save('lightingPadSensor', !isSensorEnabled)
        .catch((error) => logger.warn('could not switch the sensor', error));
    });
    // The order of these parts matters, as they are told apart by position: 0 and 1 are listed as
    // lights, 2 and 3 as sensors. With three parts neither section appears; with five the last is
    // not listed.
    const parts = device.getVirtualDevices();
    // The button names what a press will do and not how things stand, so an enabled sensor gets
    // the text for disabling.
    const { disable_sensor, enable_sensor } = tk.device_settings.lighting_pad_selection;
    return (
      <DeviceDetailScreenWithAppBar device={device}>
        <ScreenScrollView>
          <VStack spacing={spacing(2)} paddingVertical={spacing(1)}>
            {parts.length >= 4 ? (
              <>
                <DeviceSection title={t(tk.home.section_title.lights)} devices={parts.slice(0, 2)} />
                {isSensorEnabled ? (
                  <DeviceSection title={t(tk.home.section_title.sensors)} devices={parts.slice(2, 4)} />
                ) : null}
              </>
            ) : null}
            <WarningTextButton
              loading={device.isProcessing}
              disabled={!isConnected}
              onPress={() => switchSensor()}
            >
              {t(isSensorEnabled ? disable_sensor : enable_sensor)}
            </WarningTextButton>
          </VStack>
        </ScreenScrollView>
      </DeviceDetailScreenWithAppBar>
    );
  },
);
