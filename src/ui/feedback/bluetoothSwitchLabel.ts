import { tk } from '@/core/translation';
import { isAndroid } from '@/design-system';

/** Of the button behind which `bleAdapterStore.enableAdapter` stands. */
export const bluetoothSwitchLabel = isAndroid ? tk.alert.ble.settings : tk.permissions.ble_scan.settings;
