/*
 * Checks that model ids from the tables and from parsed text agree in number, text and
 * description.
 */
import { expect, test } from 'vitest';
import { ModelId } from './ModelId';
import { Vendors } from './Vendors';

// The company id fills the upper half: 0x07E9 * 0x10000 + 0x1000 = 132714496.
test.each([
  [ModelId.mesh.LIGHT_CTL_SERVER, 0x1303, '1303', 'Light CTL Server'],
  [ModelId.fromString('1000'), 0x1000, '1000', 'Generic On Off Server'],
  [Vendors.orvanta.KVO_PROPERTIES_SERVER, 132714496, '07E91000', 'Vendor Model 07E91000'],
  [ModelId.fromString('07e91006'), 132714502, '07E91006', 'Vendor Model 07E91006'],
])('%s', (id, number, text, description) => {
  expect(id.asNumber).toBe(number);
  expect(id.asString).toBe(text);
  expect(id.description()).toBe(description);
});

// Only 4 or 8 digits pass.
test('other texts are no model ids', () => {
  for (const text of ['', '130', '13030', '130G']) expect(() => ModelId.fromString(text), text).toThrow();
});
