import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { ControlDevice } from '@/devices/parts/controls/DeviceControls';
import { InfoParagraph } from '../frame/InfoParagraph';
import { SensorDetail } from './SensorDetail';
import type { SensorKind } from './sensorRules';

const plainSensor =
  (kind: SensorKind) =>
  ({ device }: { device: ControlDevice }) => <SensorDetail kind={kind} device={device} />;

/** An input on a box, a dimmer or a detector. */
export const DeviceDetailSensor = plainSensor('sensor');
export const DeviceDetailLightingPadSensor = plainSensor('lightingPadSensor');

/** It measures, and leaves it to the lights what they make of that. */
export const DeviceDetailSteinelSensor = ({ device }: { device: ControlDevice }) => {
  const { t } = useTranslation();
  return (
    <SensorDetail kind="steinelSensor" device={device}>
      <InfoParagraph>{t(tk.device.sensor.controlled_lights)}</InfoParagraph>
    </SensorDetail>
  );
};
