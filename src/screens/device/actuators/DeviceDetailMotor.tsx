/*
 * Offers a single button that starts the motor. There is nothing here for stopping it and no
 * display of its state; a start that fails ends up in the log.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, createViewStyle } from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import { useLogger } from '@/ui/screen/useLogger';
import { ActuatorDetail } from './ActuatorDetail';

/**
 * The radius is half the height, 56 / 2 = 28, which makes the ends half circles. Change both
 * together.
 */
const broad = createViewStyle({ minWidth: 200, height: 56, borderRadius: 28 });

/** Starts a motor that stops by itself. */
export function DeviceDetailMotor({ device }: { device: DeviceOfKind<'motor'> }) {
  const { t } = useTranslation();
  const logger = useLogger('DeviceDetailMotor');
  const start = () => {
    // Without the catch a failed start would be an unhandled rejection.
    device.own.onPressActivateMotor().catch((error) => logger.warn('could not start the motor', error));
  };
  return (
    <ActuatorDetail device={device}>
      <Button variant="filled" style={broad} onPress={start}>
        {t(tk.device_settings.closet_activate)}
      </Button>
    </ActuatorDetail>
  );
}
