/*
 * Frames the pages of simple actuators: the children stand centred in a scroll view under the app
 * bar. The pages for locks, motors, lifts, sockets and permanent power bring only their control.
 */
import type { ReactNode } from 'react';
import { useTheme, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { DeviceDetailScreenWithAppBar } from '../frame/DeviceDetailScreenWithAppBar';

interface ActuatorDetailProps {
  device: Device;
  /**
   * Goes to the frame and not into the scroll view, so it isn't laid out among the centred
   * children.
   */
  overlay?: ReactNode;
  children?: ReactNode;
}

/** The page of a device with one control, in the middle. */
export function ActuatorDetail({ device, overlay, children }: ActuatorDetailProps) {
  const { spacing } = useTheme();
  return (
    <DeviceDetailScreenWithAppBar device={device} ScreenOverlayContent={overlay}>
      <ScreenScrollView>
        <VStack flex alignItems="center" justifyContent="center" spacing={spacing(2)} padding={spacing(3)}>
          {children}
        </VStack>
      </ScreenScrollView>
    </DeviceDetailScreenWithAppBar>
  );
}
