import { expect, test } from 'vitest';
import { getTaiTimeSinceEpoch, getUnixTime, UnixMilliseconds } from './taiTime';

test.each([
  ['1999-12-31T23:59:23.000Z', 0n],
  ['2000-01-01T00:00:00.000Z', 37_000n],
  ['2026-03-01T12:00:00.500Z', 825_681_637_500n],
  ['2170-01-01T00:00:00.001Z', 5_364_748_837_001n],
])('%s is %i ms of atomic time, and back', (date, tai) => {
  const unix = UnixMilliseconds(BigInt(Date.parse(date)));
  expect(getTaiTimeSinceEpoch(unix)).toBe(tai);
  expect(getUnixTime(getTaiTimeSinceEpoch(unix))).toBe(unix);
});
