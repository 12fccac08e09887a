import { observer } from 'mobx-react-lite';
import { useNetworkStore } from '../stores/storeHooks';
import { SettingsAdminView } from './SettingsAdminView';

interface AdminPinEntryProps {
  /** The lock has been set or taken away. */
  onDone?: () => void;
  reason?: string;
}

export const AdminPinEntry = observer(function AdminPinEntry({ onDone, reason }: AdminPinEntryProps) {
  const { adminStore } = useNetworkStore();
  const { pinEntryMode, adminPin, isErrorShown, pinEntryTimeout } = adminStore;
  return (
    <SettingsAdminView
      {...{ pinEntryMode, adminPin, isErrorShown, pinEntryTimeout, reason }}
      onPinEntry={(digit) => adminStore.handlePinEntry(digit, onDone)}
      onRemovePinEntry={() => adminStore.handleRemovePinEntry()}
    />
  );
});
