import { afterEach, expect, test, vi } from 'vitest';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { buildSettings } from '../environment/buildSettings';
import { nextTimezoneOffsetChange } from './nextTimezoneOffsetChange';

const installed = {
  timeZoneServiceUrl: buildSettings.timeZoneServiceUrl,
  version: simulatedPhone.os.version,
};

afterEach(() => {
  buildSettings.timeZoneServiceUrl = installed.timeZoneServiceUrl;
  simulatedPhone.os.version = installed.version;
  vi.unstubAllGlobals();
});

test.each([
  ['Europe/Berlin', '2025-03-01T00:00:00Z', 120, '2025-03-30T01:00:00.000Z'],
  ['Europe/Berlin', '2025-03-30T00:59:59.999Z', 120, '2025-03-30T01:00:00.000Z'],
  ['Europe/Berlin', '2025-03-30T01:00:00Z', 60, '2025-10-26T01:00:00.000Z'],
  ['America/St_Johns', '2025-01-01T00:00:00Z', -150, '2025-03-09T05:30:00.000Z'],
  ['Australia/Lord_Howe', '2025-01-01T00:00:00Z', 630, '2025-04-05T15:00:00.000Z'],
  ['Africa/Casablanca', '2025-01-15T00:00:00Z', 0, '2025-02-23T02:00:00.000Z'],
])('%s after %s: %d minutes from %s', async (zone, date, offset, at) => {
  expect(await nextTimezoneOffsetChange(new Date(date), zone)).toEqual({ offset, at: new Date(at) });
});

test('Kolkata keeps its offset', async () => {
  expect(await nextTimezoneOffsetChange(new Date('2025-03-01'), 'Asia/Kolkata')).toBeUndefined();
});

const berlin = { dst_from: '2025-03-30T01:00:00Z', dst_until: '2025-10-26T01:00:00Z', dst_offset: 3600 };

function answerWith(body: unknown, status = 200) {
  const fetch = vi.fn(async () => new Response(JSON.stringify(body), { status }));
  vi.stubGlobal('fetch', fetch);
  simulatedPhone.os.version = 25;
  buildSettings.timeZoneServiceUrl = 'https://zones.example';
  return fetch;
}

test.each([
  ['before summer', '2025-03-01', '+01:00', 120, '2025-03-30T01:00:00Z'],
  ['in summer', '2025-07-01', '+02:00', 60, '2025-10-26T01:00:00Z'],
  ['after summer', '2025-11-01', '+01:00', 120, '2026-03-30T01:00:00Z'],
  ['west of Greenwich', '2025-03-01', '-03:30', -150, '2025-03-30T01:00:00Z'],
])('older Android versions ask the web service: %s', async (_, date, utc_offset, offset, at) => {
  const fetch = answerWith({ ...berlin, utc_offset });
  expect(await nextTimezoneOffsetChange(new Date(date), 'Europe/../Berlin?x')).toEqual({
    offset,
    at: new Date(at),
  });
  expect(fetch).toHaveBeenCalledWith('https://zones.example/api/timezone/Europe/../Berlin%3Fx');
});

test('the web service knows no summer time, fails, or answers something else', async () => {
  const ask = () => nextTimezoneOffsetChange(new Date('2025-03-01'), 'Europe/Berlin');
  answerWith({ dst_from: null, dst_until: null, dst_offset: 0, utc_offset: '+05:30' });
  expect(await ask()).toBeUndefined();
  answerWith({}, 500);
  await expect(ask()).rejects.toThrow('status 500');
  answerWith(berlin);
  await expect(ask()).rejects.toThrow('API returned unknown format');
  buildSettings.timeZoneServiceUrl = 'http://zones.example';
  await expect(ask()).rejects.toThrow('https');
});
