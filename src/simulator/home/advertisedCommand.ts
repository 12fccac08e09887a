const MARKER = 0xff;
const COMMANDS: Readonly<Record<number, 'reset' | 'update mode'>> = { 3: 'reset', 2: 'update mode' };

/** The command in what a phone advertises, if it is one for the device with these digits. */
export function commandFor(macBytes: string, payload: Uint8Array) {
  const [marker, , command = 0, ...rest] = payload;
  const sum = payload.reduce((total, byte) => total + byte, 0);
  const digits = macBytes.match(/..?/g) ?? [];
  const isMeant =
    digits.length === rest.length - 1 &&
    digits.every((digit, index) => Number.parseInt(digit, 16) === rest[index]);
  return marker === MARKER && sum % 256 === 0 && isMeant ? COMMANDS[command] : undefined;
}
