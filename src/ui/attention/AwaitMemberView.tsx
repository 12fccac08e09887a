import { useTheme, VStack } from '@/design-system';
import { BatteryAwaitAttentionView } from './BatteryAwaitAttentionView';
import { SilenceHint } from './SilenceHint';

interface AwaitMemberViewProps {
  deviceType: string;
  /** Nobody has woken it in time. */
  isLate?: boolean;
}

/** Asks to wake a device that has been in use: its battery may be empty by now, or the device reset. */
export function AwaitMemberView({ deviceType, isLate }: AwaitMemberViewProps) {
  const { spacing } = useTheme();
  return (
    <VStack flex alignItems="center" justifyContent="center" paddingHorizontal={16} spacing={spacing(3)}>
      <BatteryAwaitAttentionView deviceType={deviceType} />
      <SilenceHint isLate={isLate} />
    </VStack>
  );
}
