/*
 * Turns a status into one small element for the end of a row: a spinner, a check mark or a retry
 * button. It keeps no state, so the caller must pass a new status for it to change.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, IconButton, ProgressIndicator, useDrawnColors } from '@/design-system';

interface RestoreDeviceRoomProps {
  status: 'idle' | 'loading' | 'error' | 'success';
  disabled?: boolean;
  onPress: () => void;
}

/** Puts a device back into its room, and shows how that goes. */
export function RestoreDeviceRoomView({ status, disabled = false, onPress }: RestoreDeviceRoomProps) {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  if (status === 'loading') return <ProgressIndicator />;
  if (status === 'success') {
    return <CompatIcon kind="ui/circledDone-filled" color={tokens['md.sys.color.secondary']} />;
  }
  // Idle and error share this button and differ only in the icon's colour.
  return (
    <IconButton
      icon="ui/refresh"
      iconColor={status === 'error' ? tokens['md.sys.color.error'] : undefined}
      disabled={disabled}
      onPress={onPress}
      aria-label={t(tk.common.retry)}
    />
  );
}
