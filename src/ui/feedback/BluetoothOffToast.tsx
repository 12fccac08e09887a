import { observerFC } from '@/design-system';
import { ToastSystemRequirementsViewController } from './ToastSystemRequirementsViewController';
import { useIsBluetoothOff } from './useMissingRequirement';

/** For work that can't go on without Bluetooth, whatever else its page says. */
export const BluetoothOffToast = observerFC('BluetoothOffToast', () =>
  useIsBluetoothOff() ? <ToastSystemRequirementsViewController /> : null,
);
