/*
 * Picks one of three pages by what the box carries and whether its ports can be planned. Each time
 * the page gains focus the port plan loads the device's configuration again, which drops a draft
 * left behind. A box without sensor and actuators gets the planning page if it has ports to plan,
 * the plain page if it has no switches either, and otherwise the list of its parts.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ImagePlaceholderContainer, ImagePlaceholderTitle } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { YieldingIllustration } from '@/ui/pictures/YieldingIllustration';
import { BottomButton } from '@/ui/screen/BottomButton';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { DeviceDetailPlain } from '../DeviceDetailPlain';
import { DeviceDetailScreenWithAppBar } from '../frame/DeviceDetailScreenWithAppBar';
import { DeviceConfigOverviewViewController } from './DeviceConfigOverviewViewController';
import { partsOfBox } from './partsOfBox';

/** What a box carries. One with free ports knows that once somebody has told it. */
export const DeviceDetailBox = observerFC<{ device: Device }>('DeviceDetailBox', ({ device }) => {
  // Can be missing, hence the optional calls below. It is also what the focus effect depends on:
  // the effect runs again when another plan takes its place.
  const plan = device.box.portPlan;
  // Whoever comes back from the plan without saving it finds what the box has.
  useFocusEffect(useCallback(() => plan?.loadDeviceConfiguration(), [plan]));
  const { sensor, actuators, switches } = partsOfBox(device.getVirtualDevices());
  // Switches don't count here. A box with one switch and free ports is still empty and gets the
  // planning page, which lists that switch too.
  const isEmpty = !sensor && actuators.length === 0;
  // Needs both: ports that can be configured at all, and a plan with room for actuators or a
  // sensor.
  const hasPorts = device.hasConfigurablePorts && (plan?.hasConfigurableActuators || plan?.hasSensorSlot);
  // Has to come before the next check, or a box with free ports and no switch would end on the
  // plain page, without a way to plan them.
  if (isEmpty && hasPorts) return <EmptyBox device={device} />;
  if (isEmpty && switches.length === 0) return <DeviceDetailPlain device={device} />;
  // Reached with a sensor or an actuator, or with switches alone on a box that has no ports to
  // plan.
  return (
    <DeviceDetailScreenWithAppBar device={device}>
      <ScreenScrollView>
        <DeviceConfigOverviewViewController />
      </ScreenScrollView>
    </DeviceDetailScreenWithAppBar>
  );
});

/** It may hear a switch already. */
const EmptyBox = observerFC<{ device: Device }>('EmptyBox', ({ device }) => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  const { hint, add_button } = tk.device_settings.quendra.empty;
  // The press passes the migration check before the planning screen opens. The target is nested:
  // the outer name is the root's route, the inner one the screen within it, which gets the id.
  const planPorts = useMigrationCheck(() =>
    navigate('RootDeviceConfigScreen', { screen: 'DeviceConfigScreen', params: { deviceId: device.id } }),
  );
  return (
    <DeviceDetailScreenWithAppBar
      device={device}
      ScreenFooterComponent={
        <BottomButton
          justifyContent="center"
          disabled={!useIsNetworkConnected()}
          testID={testIds.device.configurationAdd}
          onPress={() => planPorts()}
        >
          {t(add_button)}
        </BottomButton>
      }
    >
      <ScreenScrollView>
        <ImagePlaceholderContainer>
          <YieldingIllustration source={illustrations.empty.zentrio} />
          <ImagePlaceholderTitle>{t(hint)}</ImagePlaceholderTitle>
        </ImagePlaceholderContainer>
        <DeviceConfigOverviewViewController />
      </ScreenScrollView>
    </DeviceDetailScreenWithAppBar>
  );
});
