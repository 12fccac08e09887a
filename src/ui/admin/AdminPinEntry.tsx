import { observer } from 'mobx-react-lite';
import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { useAlert } from '../screen/useAlert';
import { phoneFullTexts } from '../screen/useSave';
import { useNetworkStore } from '../stores/storeHooks';
import { SettingsAdminView } from './SettingsAdminView';

interface AdminPinEntryProps {
  /** The lock has been set or taken away, or the PIN was right. */
  onDone?: () => void;
  reason?: string;
  /** The PIN is only checked. */
  staysLocked?: boolean;
}

export const AdminPinEntry = observer(function AdminPinEntry({
  onDone,
  reason,
  staysLocked,
}: AdminPinEntryProps) {
  const { t } = useTranslation();
  const alert = useAlert();
  const { adminStore } = useNetworkStore();
  // Digits that somebody has typed and left belong to no other attempt.
  useEffect(() => adminStore.reset(), [adminStore]);
  const end = (isStored: boolean) => {
    if (isStored) return onDone?.();
    const { title, description } = phoneFullTexts;
    alert({ title: t(title), message: t(description), buttons: [{ text: t(tk.common.done) }] });
  };
  const { pinEntryMode, adminPin, isErrorShown, pinEntryTimeout } = adminStore;
  return (
    <SettingsAdminView
      {...{ pinEntryMode, adminPin, isErrorShown, pinEntryTimeout, reason }}
      onPinEntry={(digit) => adminStore.handlePinEntry(digit, end, staysLocked)}
      onRemovePinEntry={() => adminStore.handleRemovePinEntry()}
    />
  );
});
