import { toHex } from '@/bluetooth-mesh/values/bytes';

export const AdvertisedCommand = { updateMode: 2, reset: 3 } as const;
export type AdvertisedCommand = (typeof AdvertisedCommand)[keyof typeof AdvertisedCommand];

const MARKER = 0xff;

/** A command that the phone advertises for the one device whose name ends with these digits. */
export function calculatePayload(
  counter: number | undefined,
  command: AdvertisedCommand,
  macBytes: string | null | undefined,
): string | undefined {
  if (counter === undefined || macBytes === undefined || macBytes === null) return undefined;
  const digits = macBytes.match(/..?/g) ?? [];
  const bytes = [MARKER, counter & 0xff, command, ...digits.map((byte) => Number.parseInt(byte, 16))];
  const sum = bytes.reduce((total, byte) => total + byte, 0);
  return toHex(Uint8Array.from([...bytes, -sum & 0xff]));
}
