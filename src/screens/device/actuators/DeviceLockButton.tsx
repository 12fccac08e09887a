/*
 * Ties the lock control to a device's output, for the lock pages and the flap fitting alike. The
 * state is read from the output and a press toggles that output; nothing is remembered here in
 * between.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { LockButton } from '@/ui/controls/LockButton';
import { useTouchesOfThisPage } from '@/ui/screen/useTouchesOfThisPage';

interface DeviceLockButtonProps {
  device: Device;
  /** How long the lock stays open, if it closes by itself. */
  activationDuration?: number;
}

/** Opens and closes a lock: on is open. */
export const DeviceLockButton = observerFC<DeviceLockButtonProps>(
  'DeviceLockButton',
  ({ device, activationDuration }) => {
    const { t } = useTranslation();
    const { title, locked, unlocked } = tk.device.control.lock;
    // The control asks for locked, the output says on, so the value is turned round: isDeviceOn
    // true gives isLocked false and the text for unlocked. Change both together.
    return (
      <LockButton
        isLocked={!device.output.isDeviceOn}
        onPress={() => void device.output.onPressUiToggleDevice()}
        activationDuration={activationDuration}
        label={t(device.output.isDeviceOn ? unlocked : locked)}
        labelTitle={t(title)}
        style={useTouchesOfThisPage()}
      />
    );
  },
);
