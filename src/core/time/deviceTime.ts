import { Brand } from 'effect';

/** The phone's time zone. The network may run on another. */
export type DeviceTimezone = string & Brand.Brand<'DeviceTimezone'>;
export const DeviceTimezone = Brand.nominal<DeviceTimezone>();

export type DeviceDate = Date & Brand.Brand<'DeviceDate'>;
export const DeviceDate = Brand.nominal<DeviceDate>();
