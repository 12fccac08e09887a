import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import {
  createViewStyle,
  SecureInput,
  Typography,
  useAnnouncement,
  useDrawnColors,
  VStack,
} from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import { AdminPinEntryMode } from '@/network/admin/AdminPinEntryMode';

interface SettingsAdminViewProps {
  pinEntryMode: AdminPinEntryMode;
  /** What has been typed. */
  adminPin: string;
  isErrorShown: boolean;
  pinEntryTimeout: number;
  onPinEntry: (digit: string) => void;
  onRemovePinEntry: () => void;
  /** Why the PIN is asked for, when it isn't for the lock itself. */
  reason?: string;
}

const { entry, lock, unlock } = tk.admin.settings.pin;
const descriptions: Record<AdminPinEntryMode, TextKey> = {
  [AdminPinEntryMode.initial]: lock.description.set,
  [AdminPinEntryMode.repeat]: lock.description.repeat,
  [AdminPinEntryMode.verification]: unlock.description,
};

/** Of two lines, so that the pad stays where it is when the text changes. */
const text = createViewStyle({ minHeight: 64, justifyContent: 'center', paddingHorizontal: 24 });
const pad = createViewStyle({ flex: 1 });

/** The pad on which a PIN is set or typed. */
export function SettingsAdminView({
  pinEntryMode,
  adminPin,
  isErrorShown,
  pinEntryTimeout,
  onPinEntry,
  onRemovePinEntry,
  reason,
}: SettingsAdminViewProps) {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  const isVerified = pinEntryMode === AdminPinEntryMode.verification;
  const refusal = isErrorShown && t(isVerified ? entry.error : entry.mismatch);
  const message = refusal || (reason ?? t(descriptions[pinEntryMode]));
  useAnnouncement(message);
  const color = tokens[isErrorShown ? 'md.sys.color.error' : 'md.sys.color.primary'];
  return (
    <VStack style={pad}>
      <VStack style={text}>
        <Typography align="center" style={{ color }}>
          {message}
        </Typography>
      </VStack>
      <SecureInput
        style={pad}
        value={adminPin}
        error={isErrorShown}
        maskDelay={pinEntryTimeout}
        onPress={onPinEntry}
        onPressDelete={onRemovePinEntry}
        deleteLabel={t(tk.common.delete)}
      />
    </VStack>
  );
}
