import type { CalendarDateTime, Time } from '@internationalized/date';
import { Brand } from 'effect';

/** A time of day on the network's clock, which may differ from the phone's. */
export type NetworkTime = Time & Brand.Brand<'NetworkTime'>;
export const NetworkTime = Brand.nominal<NetworkTime>();

export type NetworkDateTime = CalendarDateTime & Brand.Brand<'NetworkDateTime'>;
export const NetworkDateTime = Brand.nominal<NetworkDateTime>();

export type NetworkTimezone = string & Brand.Brand<'NetworkTimezone'>;
export const NetworkTimezone = Brand.nominal<NetworkTimezone>();
