import type { ControlDevice } from '@/devices/parts/controls/DeviceControls';
import { SensorDetail } from './SensorDetail';
import type { SensorKind } from './sensorRules';

const plainSensor =
  (kind: SensorKind) =>
  ({ device }: { device: ControlDevice }) => <SensorDetail kind={kind} device={device} />;

/** An input on a box, a dimmer or a detector. */
export const DeviceDetailSensor = plainSensor('sensor');
export const DeviceDetailSteinelSensor = plainSensor('steinelSensor');
export const DeviceDetailLightingPadSensor = plainSensor('lightingPadSensor');
