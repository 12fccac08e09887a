import type { ComponentProps } from 'react';
import {
  isFurnitureSensorType,
  isFurnitureSwitchType,
  isRemoteEcoType,
  isRemoteType,
} from '@/catalogue/typePredicates';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createTextStyle, Typography, useTheme, VStack } from '@/design-system';
import { AwakeInstructionsView } from './AwakeInstructionsView';

interface BatteryAwaitAttentionViewProps extends ComponentProps<typeof VStack> {
  deviceType: string;
}

const narrow = createTextStyle({ maxWidth: 280 });

export function wakeupText(type: string) {
  const { wakeup } = tk.device_config;
  if (isRemoteType(type) || isRemoteEcoType(type)) return wakeup.remote;
  if (isFurnitureSensorType(type)) return wakeup.furnitureSensor;
  return isFurnitureSwitchType(type) ? wakeup.furnitureSwitch : wakeup.wallswitch;
}

/** Asks to wake a device that sleeps to save its battery. */
export function BatteryAwaitAttentionView({ deviceType, ...stackProps }: BatteryAwaitAttentionViewProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  return (
    <VStack alignItems="center" justifyContent="center" spacing={spacing(3)} {...stackProps}>
      <AwakeInstructionsView type={deviceType} />
      <Typography align="center" style={narrow}>
        {t(wakeupText(deviceType))}
      </Typography>
    </VStack>
  );
}
