import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { TextKey } from '@/i18n/TextKey';
import { InfoParagraph } from '../frame/InfoParagraph';
import { SensorDetail, type SensorDevice } from './SensorDetail';

const Hint = ({ text }: { text: TextKey }) => <InfoParagraph>{useTranslation().t(text)}</InfoParagraph>;

/** An input on a box, a dimmer or a detector. */
export const DeviceDetailSensor = ({ device }: { device: SensorDevice }) => (
  <SensorDetail
    kind="sensor"
    device={device}
    whenConnected={<Hint text={tk.device.remote.reset_channel_replacement} />}
  />
);

export const DeviceDetailSteinelSensor = ({ device }: { device: SensorDevice }) => (
  <SensorDetail kind="steinelSensor" device={device} />
);

export const DeviceDetailLightingPadSensor = ({ device }: { device: SensorDevice }) => (
  <SensorDetail
    kind="lightingPadSensor"
    device={device}
    whenConnected={<Hint text={tk.device_settings.lighting_pad_selection.control_replacement} />}
  />
);
