import { Brand } from 'effect';

/** Since 1970-01-01T00:00:00Z. */
export type UnixMilliseconds = bigint & Brand.Brand<'UnixMilliseconds'>;
export const UnixMilliseconds = Brand.nominal<UnixMilliseconds>();

/** Atomic time (TAI) since 2000-01-01T00:00:00, as mesh devices count it. */
export type TaiMilliseconds = bigint & Brand.Brand<'TaiMilliseconds'>;
export const TaiMilliseconds = Brand.nominal<TaiMilliseconds>();

export type TaiSeconds = number & Brand.Brand<'TaiSeconds'>;
export const TaiSeconds = Brand.nominal<TaiSeconds>();

export type TaiSubseconds = number & Brand.Brand<'TaiSubseconds'>;
export const TaiSubseconds = Brand.nominal<TaiSubseconds>();

/** How far atomic time runs ahead of UTC. */
export type TaiUTCDelta = number & Brand.Brand<'TaiUTCDelta'>;
export const TaiUTCDelta = Brand.nominal<TaiUTCDelta>();

/** Local time ahead of UTC in steps of 15 minutes. */
export type TimezoneOffset = number & Brand.Brand<'TimezoneOffset'>;
export const TimezoneOffset = Brand.nominal<TimezoneOffset>();

const TAI_EPOCH = 946_684_800_000n;
const TAI_UTC_DELTA = 37_000;

export const getTaiUTCDeltaMs = (): TaiUTCDelta => TaiUTCDelta(TAI_UTC_DELTA);

export const getTaiTimeSinceEpoch = (unix: UnixMilliseconds): TaiMilliseconds =>
  TaiMilliseconds(unix + BigInt(TAI_UTC_DELTA) - TAI_EPOCH);

export const getUnixTime = (tai: TaiMilliseconds): UnixMilliseconds =>
  UnixMilliseconds(tai - BigInt(TAI_UTC_DELTA) + TAI_EPOCH);
