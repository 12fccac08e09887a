import { useEffect, useState } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createTextStyle, observerFC, Typography, useAnnouncement } from '@/design-system';
import { useIsNetworkConnected } from '../stores/storeHooks';

/** In milliseconds. Until then, people may be on their way to the device. */
const PATIENCE = 20_000;

const broad = createTextStyle({ maxWidth: 360 });

interface SilenceHintProps {
  /** Somebody has waited for long before the page came up. */
  isLate?: boolean;
}

/** Why a device that has been in use may not answer. Without a connection, nobody has asked it. */
export const SilenceHint = observerFC<SilenceHintProps>('SilenceHint', (props) =>
  useIsNetworkConnected() ? <Hint {...props} /> : null,
);

function Hint({ isLate = false }: SilenceHintProps) {
  const { t } = useTranslation();
  const [hasWaited, setHasWaited] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setHasWaited(true), PATIENCE);
    return () => clearTimeout(timer);
  }, []);
  const text = t(tk.device_settings.controls.unreachable_hint);
  useAnnouncement(hasWaited && !isLate && text);
  return hasWaited || isLate ? (
    <Typography align="center" preventWrapSingleWord style={broad}>
      {text}
    </Typography>
  ) : null;
}
