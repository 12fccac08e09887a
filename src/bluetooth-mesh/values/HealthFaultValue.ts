/**
 * Numeric codes for a node's battery faults, zero meaning none.
 */
export enum HealthFaultValue {
  NoFault = 0x00,
  BatteryLowWarning = 0x01,
  BatteryLowError = 0x02,
}
