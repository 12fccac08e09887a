/*
 * Checks the mapping between power-up settings and codes in both directions.
 */
import { expect, test } from 'vitest';
import { decodeOnPowerUp, encodeOnPowerUp } from './onPowerUp';

test('power-up settings have the codes of the mesh model, unknown ones switch off', () => {
  expect(['turnOff', 'defaultValues', 'lastState', ''].map(encodeOnPowerUp)).toEqual([0, 1, 2, 0]);
  // 7 lies past the end of the list, so the fallback applies.
  expect([0, 1, 2, 7].map(decodeOnPowerUp)).toEqual(['turnOff', 'defaultValues', 'lastState', 'turnOff']);
});
