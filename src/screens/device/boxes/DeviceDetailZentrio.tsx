/*
 * Shows the parts of a box once its port plan has a configuration, and until then a hint with a
 * button for planning the ports. That one condition picks both content and footer, so they change
 * together. On each focus the plan loads the configuration again, so the choice rests on what the
 * device has and not on a draft.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { ImagePlaceholder } from '@/ui/pictures/ImagePlaceholder';
import { illustrations } from '@/ui/pictures/illustrations';
import { BottomButton } from '@/ui/screen/BottomButton';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { DeviceDetailScreenWithAppBar } from '../frame/DeviceDetailScreenWithAppBar';
import { DeviceConfigOverviewViewController } from './DeviceConfigOverviewViewController';

/** A box that knows what is plugged in once somebody has told it. */
export const DeviceDetailZentrio = observerFC<{ device: Device }>('DeviceDetailZentrio', ({ device }) => {
  const { t } = useTranslation();
  // May be missing; the focus effect then does nothing, and the page stays with the hint.
  const plan = device.box.portPlan;
  // Whoever comes back from the plan without saving it finds what the box has.
  useFocusEffect(useCallback(() => plan?.loadDeviceConfiguration(), [plan]));
  // The comparison with true turns a missing plan into false, so such a box counts as not
  // configured.
  const isConfigured = plan?.hasConfiguration === true;
  // A configured box passes false as its footer, so the button for planning is not offered here
  // any more.
  return (
    <DeviceDetailScreenWithAppBar
      device={device}
      ScreenFooterComponent={isConfigured ? false : <ScreenFooterDeviceDetailZentrio device={device} />}
    >
      <ScreenScrollView>
        {isConfigured ? (
          <DeviceConfigOverviewViewController />
        ) : (
          <ImagePlaceholder
            image={illustrations.empty.zentrio}
            title={t(tk.device_settings.quendra.empty.hint)}
          />
        )}
      </ScreenScrollView>
    </DeviceDetailScreenWithAppBar>
  );
});

/**
 * Kept apart so that the network and migration hooks run only while the button is shown. From the
 * device it needs nothing but the id, which it passes on to the planning screen.
 */
const ScreenFooterDeviceDetailZentrio = observerFC<{ device: Device }>(
  'ScreenFooterDeviceDetailZentrio',
  ({ device: { id: deviceId } }) => {
    const { t } = useTranslation();
    const { navigate } = useRootNavigation();
    const planPorts = useMigrationCheck(() =>
      navigate('RootDeviceConfigScreen', { screen: 'DeviceConfigScreen', params: { deviceId } }),
    );
    // Disabled without a network connection. The press handler calls planPorts without arguments,
    // so the press event is not passed along.
    return (
      <BottomButton
        justifyContent="center"
        disabled={!useIsNetworkConnected()}
        testID={testIds.device.configurationAdd}
        onPress={() => planPorts()}
      >
        {t(tk.device_settings.quendra.empty.add_button)}
      </BottomButton>
    );
  },
);
