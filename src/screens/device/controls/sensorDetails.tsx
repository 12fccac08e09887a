import { SensorDetail, type SensorDevice } from './SensorDetail';
import type { SensorKind } from './sensorRules';

const plainSensor =
  (kind: SensorKind) =>
  ({ device }: { device: SensorDevice }) => <SensorDetail kind={kind} device={device} />;

/** An input on a box, a dimmer or a detector. */
export const DeviceDetailSensor = plainSensor('sensor');
export const DeviceDetailSteinelSensor = plainSensor('steinelSensor');
export const DeviceDetailLightingPadSensor = plainSensor('lightingPadSensor');
