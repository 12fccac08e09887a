import type { Bytes } from '../../values/bytes';
import { PropertyValue } from '../../values/PropertyValue';
import { bytes, kind } from './fields';

const raw = bytes('raw');

/** The value of a property up to the end of the message. */
export const propertyValue = kind<PropertyValue, PropertyValue | Bytes>({
  read: (from, before) => new PropertyValue(raw.read(from, before)),
  write: (to, value, before) => raw.write(to, value instanceof PropertyValue ? value.raw : value, before),
});
