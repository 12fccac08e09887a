/*
 * Wraps a device page in a screen with a custom app bar, header buttons and a stack of notices.
 * The collapsed title and the buttons use the `device` prop, while the content of the tall bar
 * reads the selection, so both have to be the same device.
 */
import { observerFC, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { useIsDeviceScreenModal } from '@/ui/navigation/useRootRoute';
import type { ScreenProps } from '@/ui/screen/Screen';
import { ScreenWithCustomAppBar } from '@/ui/screen/ScreenWithCustomAppBar';
import { testIds } from '@/ui/testIds';
import { DeviceAppBarHeaderViewController } from './DeviceAppBarHeaderViewController';
import { HeaderButtonsDeviceViewController } from './HeaderButtonsDeviceViewController';
import { SilentDeviceSnackbar } from './SilentDeviceSnackbar';

/**
 * `ScreenOverlayContent` is taken out of the remaining props and put above the network and silence
 * notices. Left among them, it would replace the whole stack, since they are spread last.
 */
interface DeviceDetailScreenWithAppBarProps extends ScreenProps {
  device: Device;
}

/** The frame of lights and other devices whose page has a control: a tall bar says which one it is, and where. */
export const DeviceDetailScreenWithAppBar = observerFC<DeviceDetailScreenWithAppBarProps>(
  'DeviceDetailScreenWithAppBar',
  ({ device, ScreenOverlayContent, ...screenProps }) => (
    <ScreenWithCustomAppBar
      testID={testIds.device.container}
      collapsedTitle={device.nameLabel}
      headerRight={<HeaderButtonsDeviceViewController device={device} />}
      AppBarContent={<DeviceAppBarHeaderViewController />}
      modal={useIsDeviceScreenModal()}
      ScreenOverlayContent={
        <VStack>
          {ScreenOverlayContent}
          <NetworkToastViewController />
          <SilentDeviceSnackbar device={device} />
        </VStack>
      }
      {...screenProps}
    />
  ),
);
