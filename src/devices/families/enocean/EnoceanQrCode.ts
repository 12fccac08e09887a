const FIELD_COUNTS = [5, 6];
const ADDRESS = /^[0-9a-f]{12}$/i;
const KEY = /^[0-9a-f]{32}$/i;

/** What the code on a switch says. Nobody but the receiving device and the record may learn the key. */
export class EnoceanQrCode {
  private constructor(
    readonly sourceAddress: string,
    readonly securityKey: string,
    readonly orderingCode: string,
    readonly stepCode: string,
    readonly nfcPinCode: string | undefined,
    readonly serialNumber: string,
  ) {}

  /** Nothing for any other code. Each field begins with letters that name it. */
  static fromString(text: string): EnoceanQrCode | undefined {
    const fields = text.split('+');
    if (!FIELD_COUNTS.includes(fields.length)) return undefined;
    const [address = '', key = '', orderingCode = '', stepCode = '', ...rest] = fields;
    const [sourceAddress, securityKey] = [address.slice(3), key.slice(1)];
    if (!ADDRESS.test(sourceAddress) || !KEY.test(securityKey)) return undefined;
    return new EnoceanQrCode(
      sourceAddress,
      securityKey,
      orderingCode.slice(3),
      stepCode.slice(2),
      rest.length > 1 ? rest[0]!.slice(3) : undefined,
      rest.at(-1)!.slice(1),
    );
  }
}
