/*
 * Shows the page of a switch without any connected buttons, with two ways out in the footer. Both
 * set the quick setup flag on the device's controls: true for one target for all buttons, false
 * for setting up each one. Only the first goes straight on to choosing a target. Some switches
 * also get a button for another layout, which leads to a separate screen. The footer's height is
 * passed to the frame along with the footer itself, so the two have to change together.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, observerFC, VStack } from '@/design-system';
import type { ButtonDevice } from '@/devices/parts/controls/ButtonControls';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { BottomButtonsContainer } from '@/ui/screen/footerButtons';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { LARGE_FOOTER_HEIGHT } from '@/ui/screen/screenLayout';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { UnconfiguredSwitch } from '@/ui/switch-views/UnconfiguredSwitch';
import { useOnPressWallswitchTarget } from '@/ui/switch-views/useOnPressWallswitchTarget';
import { DeviceDetailScreen } from '../frame/DeviceDetailScreen';
import { isJungSwitch } from '../frame/deviceMenu';
import { picturedSwitch } from './picturedSwitch';

/** A switch whose buttons do nothing: all of them can be connected in one go, or one by one. */
export const WallswitchEmptyViewController = observerFC<{ device: ButtonDevice }>(
  'WallswitchEmptyVC',
  ({ device }) => (
    <DeviceDetailScreen
      device={device}
      bottomContainerHeight={LARGE_FOOTER_HEIGHT}
      ScreenFooterComponent={<QuickSetupFooter device={device} />}
    >
      <ScreenScrollView>
        <VStack flex alignItems="center" justifyContent="center" spacing={16} padding={16}>
          <UnconfiguredSwitch switchDevice={picturedSwitch(device)} />
          {isJungSwitch(device) ? <ChangeLayoutButton deviceId={device.id} /> : null}
        </VStack>
      </ScreenScrollView>
    </DeviceDetailScreen>
  ),
);

const QuickSetupFooter = observerFC<{ device: ButtonDevice }>('QuickSetupFooter', ({ device }) => {
  const { t } = useTranslation();
  // An unknown connection state counts as not connected, which keeps both buttons disabled until
  // it is known.
  const isConnected = useIsNetworkConnected() ?? false;
  const chooseTarget = useOnPressWallswitchTarget(device);
  // The flag is set before the target is chosen, so that the selection already starts in quick
  // setup. Both steps sit inside the migration check: if it holds the press back, the flag stays
  // as it was.
  const setUpAll = useMigrationCheck(() => {
    device.controls.setQuickSetup(true);
    chooseTarget();
  });
  // Nothing navigates here. Setting the flag to false is the whole effect, and whatever observes
  // the controls has to react to it.
  const setUpEach = useMigrationCheck(() => device.controls.setQuickSetup(false));
  return (
    <BottomButtonsContainer>
      <Button variant="filled" disabled={!isConnected} onPress={() => setUpAll()}>
        {t(tk.device.wallswitch.quick_setup)}
      </Button>
      <Button variant="text" disabled={!isConnected} onPress={() => setUpEach()}>
        {t(tk.device.wallswitch.customize)}
      </Button>
    </BottomButtonsContainer>
  );
});

/** The switch joins the network anew with another layout, so not everybody may do it. */
function ChangeLayoutButton({ deviceId }: { deviceId: string }) {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  // The two checks are nested, so the layout screen opens only if the permission check and the
  // migration check both let the press through. The connection is not looked at here, unlike in
  // the footer.
  const changeLayout = useWithAdminPermissionsCallback(
    useMigrationCheck(() =>
      navigate('RootSwitchAndRemoteScreen', {
        screen: 'JungLayoutConfigurationScreen',
        params: { deviceId },
      }),
    ),
  );
  return (
    <Button variant="text" onPress={() => changeLayout()}>
      {t(tk.device_settings.jung_button.layout.change_layout)}
    </Button>
  );
}
