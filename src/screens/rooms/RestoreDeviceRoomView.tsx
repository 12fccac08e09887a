import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, IconButton, ProgressIndicator, useDrawnColors } from '@/design-system';

interface RestoreDeviceRoomProps {
  status: 'idle' | 'loading' | 'error' | 'success';
  disabled?: boolean;
  onPressRestore: () => void;
  onPressRetry: () => void;
}

/** Puts a device back into its room, and shows how that goes. */
export function RestoreDeviceRoomView({
  status,
  disabled = false,
  onPressRestore,
  onPressRetry,
}: RestoreDeviceRoomProps) {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  if (status === 'loading') return <ProgressIndicator />;
  if (status === 'success') {
    return <CompatIcon kind="ui/circledDone-filled" color={tokens['md.sys.color.secondary']} />;
  }
  const hasFailed = status === 'error';
  return (
    <IconButton
      icon="ui/refresh"
      iconColor={hasFailed ? tokens['md.sys.color.error'] : undefined}
      disabled={disabled}
      onPress={hasFailed ? onPressRetry : onPressRestore}
      aria-label={t(tk.common.retry)}
    />
  );
}
