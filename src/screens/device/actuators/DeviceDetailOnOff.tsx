import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, Typography } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { ActuatorDetail } from './ActuatorDetail';
import { SocketButton } from './SocketButton';

/** What is switched on and off, and no more. */
export const DeviceDetailOnOff = observerFC<{ device: Device; overlay?: ReactNode }>(
  'DeviceDetailOnOff',
  ({ device, overlay }) => {
    const { t } = useTranslation();
    // The key on a socket is a device of its own, and switches the relay that its node begins with.
    const relay = (device.isSensor && device.node.primaryDevice) || device;
    return (
      <ActuatorDetail device={device} overlay={overlay}>
        <SocketButton
          isOn={relay.output.looksOn}
          isKnown={!relay.reach.isUnreachable}
          onPress={() => void relay.output.onPressUiToggleDevice()}
        />
        <Typography>{t(tk.device_settings.socket.power)}</Typography>
      </ActuatorDetail>
    );
  },
);
