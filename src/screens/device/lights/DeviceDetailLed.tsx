import type { ReactNode } from 'react';
import { useTheme, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { TextKey } from '@/i18n/TextKey';
import { KeyboardAwareScreenScrollView } from '@/ui/screen/KeyboardAwareScreenScrollView';
import { DeviceDetailScreenWithAppBar } from '../frame/DeviceDetailScreenWithAppBar';
import { BrightnessSlider } from './BrightnessSlider';

interface DeviceDetailLedProps {
  device: Device;
  /** What the ring sets, if it isn't brightness. */
  label?: TextKey;
  children?: ReactNode;
}

/** The page of a light: its brightness, and below that what else it can do. */
export function DeviceDetailLed({ device, label, children }: DeviceDetailLedProps) {
  const { spacing } = useTheme();
  return (
    <DeviceDetailScreenWithAppBar device={device}>
      <KeyboardAwareScreenScrollView>
        <VStack flex alignItems="center" spacing={spacing(6)} paddingVertical={spacing(2)}>
          <BrightnessSlider device={device} label={label} />
          {children}
        </VStack>
      </KeyboardAwareScreenScrollView>
    </DeviceDetailScreenWithAppBar>
  );
}
