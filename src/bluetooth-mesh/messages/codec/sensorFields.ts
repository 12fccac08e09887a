import type { Bytes } from '../../values/bytes';
import { StatusTriggerType } from '../../values/properties';
import { bits, bytes, group, kind, list, optional, uint8, uint16 } from './fields';

export interface SensorValue {
  propertyId: number;
  raw: number[];
}

const EMPTY = 0x7f;

/** A measurement behind its length and property, which take two bytes where they fit, else three. */
export const sensorValue = kind<SensorValue>({
  read(from) {
    const isLong = from.take(1) === 1;
    const length = from.take(isLong ? 7 : 4);
    const propertyId = from.take(isLong ? 16 : 11);
    const count = isLong && length === EMPTY ? 0 : length + 1;
    return { propertyId, raw: Array.from({ length: count }, () => from.take(8)) };
  },
  write(to, { propertyId, raw } = { propertyId: 0, raw: [] }) {
    const isLong = propertyId > 0x7ff || raw.length === 0 || raw.length > 16;
    to.put(isLong ? 1 : 0, 1);
    to.put(raw.length === 0 ? EMPTY : raw.length - 1, isLong ? 7 : 4);
    to.put(propertyId, isLong ? 16 : 11);
    for (const byte of raw) to.put(byte, 8);
  },
});

const descriptors = list('descriptors', (name) =>
  group(
    name,
    uint16('propertyId'),
    bits('sensorPositiveTolerance', 12),
    bits('sensorNegativeTolerance', 12),
    uint8('sensorSamplingFunction'),
    uint8('sensorMeasurementPeriod'),
    uint8('sensorUpdateInterval'),
  ),
);

export const sensorDescriptors = kind({
  ...descriptors,
  read(from, before) {
    // A sensor that lacks the requested property answers with the property's id alone.
    if (from.left === 16) from.take(16);
    return descriptors.read(from, before);
  },
});

/** A value as wide as its property, which only the length of the whole message tells. */
const cadenceValue = <const Name extends string>(
  name: Name,
  width: (left: number, isPercentage: boolean) => number,
) =>
  kind<number, Bytes>({
    read(from, { triggerType }) {
      const bits = width(from.left, triggerType === StatusTriggerType.Percentage);
      if (bits % 8 !== 0) from.fail();
      return from.take(bits);
    },
    write: bytes(name).write,
  })(name);

/** When a sensor reports: at which differences, and within which range more often. */
export const cadence = optional(
  bits('fastCadencePeriodDivisor', 7),
  bits('triggerType', 1),
  cadenceValue('triggerDeltaDown', (left, isPercentage) => (isPercentage ? 16 : (left - 8) / 4)),
  cadenceValue('triggerDeltaUp', (left, isPercentage) => (isPercentage ? 16 : (left - 8) / 3)),
  uint8('minInterval'),
  cadenceValue('fastCadenceLow', (left) => left / 2),
  cadenceValue('fastCadenceHigh', (left) => left),
);
