/*
 * Checks how scanned codes are read and how the bytes exchanged with a box are laid out, with no
 * device or mesh involved.
 */
import { expect, test } from 'vitest';
import { commissionRecord, readCommissioned } from './commissionRecord';
import { EnoceanQrCode } from './EnoceanQrCode';

const address = '0A1B2C3D4E5F';
const key = '000102030405060708090A0B0C0D0E0F';

// Five or six fields pass, four or seven don't. The last two rows have a key of 30 digits and an
// address of 14.
test.each<[string, object | undefined]>([
  [`30S${address}+Z${key}+30PA+2PB+S17`, { orderingCode: 'A', stepCode: 'B', serialNumber: '17' }],
  [`30S${address}+Z${key}+30PA+2PB+31Z99+S17`, { nfcPinCode: '99', serialNumber: '17' }],
  [`30S${address}+Z${key}+30PA+2PB`, undefined],
  [`30S${address}+Z${key}+30PA+2PB+31Z99+S17+S18`, undefined],
  [`30S${address}+Z${key.slice(2)}+30PA+2PB+S17`, undefined],
  [`30S${address}AB+Z${key}+30PA+2PB+S17`, undefined],
])('the code %s is read as %j', (text, expected) => {
  const code = EnoceanQrCode.fromString(text);
  if (expected) expect(code).toMatchObject({ sourceAddress: address, securityKey: key, ...expected });
  else expect(code).toBeUndefined();
});

test('a box is told of a switch, and tells of it, with the address backwards', () => {
  const record = commissionRecord({ address, secret: key, bottomLeft: 4 });
  // Six address bytes reversed, four zeros, the key bytes 0 to 15, then the orientation: 27 in
  // all.
  expect(record).toEqual([0x5f, 0x4e, 0x3d, 0x2c, 0x1b, 0x0a, 0, 0, 0, 0, ...Array(16).keys(), 4]);
  // Two bytes precede the record in an answer, which puts the orientation at index 28.
  expect(readCommissioned([1, 0, ...record])).toEqual({
    address: address.toLowerCase(),
    secret: key.toLowerCase(),
    bottomLeft: 4,
  });
  // 255 is capped to 4, the unknown orientation.
  expect(readCommissioned([1, 0, ...record.slice(0, -1), 0xff])?.bottomLeft).toBe(4);
  expect(readCommissioned([3, 0])).toBeUndefined();
});
