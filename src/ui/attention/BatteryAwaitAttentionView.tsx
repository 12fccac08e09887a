/*
 * Stacks the animation for waking a device above the text that explains it. Both come from
 * `wakeInstructions` for the same type, so picture and words belong together.
 */
import type { ComponentProps } from 'react';
import { useTranslation } from '@/core/translation/translations';
import { createTextStyle, Typography, useTheme, VStack } from '@/design-system';
import { AwakeInstructionsView } from './AwakeInstructionsView';
import { wakeInstructions } from './wakeInstructions';

/**
 * Stack props are spread last: a caller can add `flex`, as the screen does, or replace the
 * spacing.
 */
interface BatteryAwaitAttentionViewProps extends ComponentProps<typeof VStack> {
  deviceType: string;
}

const narrow = createTextStyle({ maxWidth: 280 });

/** Asks to wake a device that sleeps to save its battery. */
export function BatteryAwaitAttentionView({ deviceType, ...stackProps }: BatteryAwaitAttentionViewProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  return (
    <VStack alignItems="center" justifyContent="center" spacing={spacing(3)} {...stackProps}>
      <AwakeInstructionsView type={deviceType} />
      <Typography align="center" style={narrow}>
        {t(wakeInstructions(deviceType).text)}
      </Typography>
    </VStack>
  );
}
