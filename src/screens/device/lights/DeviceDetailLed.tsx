import type { ReactNode } from 'react';
import { useTheme, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { DeviceDetailScreenWithAppBar } from '../frame/DeviceDetailScreenWithAppBar';
import { BrightnessSlider } from './BrightnessSlider';

/** The page of a light: its brightness, and below that what else it can do. */
export function DeviceDetailLed({ device, children }: { device: Device; children?: ReactNode }) {
  const { spacing } = useTheme();
  return (
    <DeviceDetailScreenWithAppBar device={device}>
      <KeyboardAwareScreenScrollView>
        <VStack flex alignItems="center" spacing={spacing(6)} paddingVertical={spacing(2)}>
          <BrightnessSlider device={device} />
          {children}
        </VStack>
      </KeyboardAwareScreenScrollView>
    </DeviceDetailScreenWithAppBar>
  );
}
