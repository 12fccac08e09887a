/*
 * Chooses between two pages for a flap fitting by the showQuickSetup of the device's own part.
 * While that is set, a placeholder and a button lead to the quick set-up; otherwise the lock
 * button comes first, then the sensor and the light as far as they exist, and last the way to the
 * advanced settings. Both ways out pass only the device's id to the next screen.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, useTheme, VStack } from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { SettingsListItem } from '@/ui/lists/SettingsListItem';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ImagePlaceholder } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { BottomButton } from '@/ui/screen/BottomButton';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import {
  ActuatorConfigOverviewView,
  SensorConfigOverviewView,
} from '../boxes/DeviceConfigOverviewViewController';
import { DeviceDetailScreen } from '../frame/DeviceDetailScreen';
import { DeviceDetailScreenWithAppBar } from '../frame/DeviceDetailScreenWithAppBar';
import { DeviceLockButton } from './DeviceLockButton';

/** The lock of a flap, with its light and its sensor. Its door has to be known first. */
export const DeviceDetailFlapFitting = observerFC<{ device: DeviceOfKind<'flapFitting'> }>(
  'DeviceDetailFlapFitting',
  ({ device }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const { navigate } = useRootNavigation();
    // This return has to stay below the hooks. If showQuickSetup changes while the page is open,
    // the same hooks still run in the same order, as React demands.
    if (device.own.showQuickSetup) return <FlapFittingSetupViewController device={device} />;
    // Either can be missing, and its section is then left out. The light is put in a list of one,
    // since the view for actuators takes a list.
    const { sensor, light } = device.own;
    return (
      <DeviceDetailScreenWithAppBar device={device}>
        <ScreenScrollView>
          <VStack spacing={spacing(1)}>
            <VStack alignItems="center" paddingVertical={spacing(2)}>
              <DeviceLockButton device={device} />
            </VStack>
            {sensor ? <SensorConfigOverviewView sensor={sensor} /> : null}
            {light ? <ActuatorConfigOverviewView actuators={[light]} /> : null}
            <SettingsSection title={t(tk.device_settings.settings.settings_section)}>
              <SettingsListItem
                icon="ui/levels"
                title={t(tk.advanced_device_settings.header)}
                onPress={() => navigate('FlapFittingSettingsScreen', { deviceId: device.id })}
              />
            </SettingsSection>
          </VStack>
        </ScreenScrollView>
      </DeviceDetailScreenWithAppBar>
    );
  },
);

/**
 * A component of its own, so that its network hook runs only while the set-up is shown. It is
 * defined below its use, which works because it is looked up on rendering, after the whole module
 * has been evaluated.
 */
const FlapFittingSetupViewController = observerFC<{ device: DeviceOfKind<'flapFitting'> }>(
  'FlapFittingSetupVC',
  ({ device }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    // The button is disabled without a network connection, so the quick set-up can't be opened
    // from here then. The hook in the footer's props runs on each render, as there is no condition
    // around it.
    return (
      <DeviceDetailScreen
        device={device}
        ScreenFooterComponent={
          <BottomButton
            justifyContent="center"
            disabled={!useIsNetworkConnected()}
            onPress={() => navigate('FlapFittingQuickSetupScreen', { deviceId: device.id })}
          >
            {t(tk.device.wallswitch.quick_setup)}
          </BottomButton>
        }
      >
        <ScreenScrollView>
          <ImagePlaceholder
            image={illustrations.empty.flapFitting}
            title={t(tk.device_settings.flap_fitting.unconfigured)}
          />
        </ScreenScrollView>
      </DeviceDetailScreen>
    );
  },
);
