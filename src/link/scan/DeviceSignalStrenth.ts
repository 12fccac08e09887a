/**
 * Grades a radio signal in rising order, with unknown below weak.
 */
export enum DeviceSignalStrenth {
  unknown = -1,
  weak = 0,
  medium = 1,
  strong = 2,
}
