import { useEffect, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createTextStyle, observerFC, Typography, useAnnouncement, useTheme, VStack } from '@/design-system';
import { useIsNetworkConnected } from '../stores/storeHooks';
import { BatteryAwaitAttentionView } from './BatteryAwaitAttentionView';

/** In milliseconds. Until then, people are on their way to the device. */
const PATIENCE = 20_000;

const hint = createTextStyle({ paddingHorizontal: 16, maxWidth: 392 });

interface AwaitMemberViewProps {
  deviceType: string;
  /** Somebody has waited for long already. */
  isLate?: boolean;
}

/** Asks to wake a device that has been in use: its battery may be empty by now, or the device reset. */
export const AwaitMemberView = observerFC<AwaitMemberViewProps>(
  'AwaitMemberView',
  ({ deviceType, isLate = false }) => {
    const { spacing } = useTheme();
    return (
      <VStack flex alignItems="center" justifyContent="center" spacing={spacing(3)}>
        <BatteryAwaitAttentionView deviceType={deviceType} />
        {/* Without a connection, the device hasn't been asked. */}
        {useIsNetworkConnected() ? <SilenceHint isLate={isLate} /> : null}
      </VStack>
    );
  },
);

function SilenceHint({ isLate }: Required<Pick<AwaitMemberViewProps, 'isLate'>>) {
  const { t } = useTranslation();
  const [isShown, setShown] = useState(isLate);
  useEffect(() => {
    const timer = setTimeout(() => setShown(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const text = t(tk.device_settings.controls.unreachable_hint);
  useAnnouncement(isShown && text);
  return isShown ? (
    <Typography align="center" preventWrapSingleWord style={hint}>
      {text}
    </Typography>
  ) : null;
}
