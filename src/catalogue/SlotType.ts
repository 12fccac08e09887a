/** What a slot of a box takes. */
export const SlotType = {
  actuator: 'actuator-slot',
  sensor: 'sensor-slot',
  actuatorSensor: 'actuator-sensor-slot',
  enocean: 'enocean-slot',
  device: 'device',
} as const;
export type SlotType = (typeof SlotType)[keyof typeof SlotType];
