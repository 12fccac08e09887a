import { integerBetween } from './integerBetween';
import { sigModelIds } from './sigModelIds';

const SIG_MODELS = Object.entries(sigModelIds);
const ACRONYMS = /\b(?:Sar|Pdu|Rpl|Ctl|Hsl|Lc|Iec|Blob)\b/g;

/** A model of an element: of the Bluetooth SIG (16 bits), or of a company, whose id is the upper half of 32 bits. */
export class ModelId {
  /** The models of the Bluetooth SIG by name. */
  static readonly mesh = Object.fromEntries(
    SIG_MODELS.map(([name, value]) => [name, new ModelId(value)]),
  ) as Readonly<Record<keyof typeof sigModelIds, ModelId>>;

  private constructor(readonly asNumber: number) {}

  static fromNumber(value: number): ModelId {
    return new ModelId(integerBetween(0, 0xffffffff, value, 'model id'));
  }

  static fromString(text: string): ModelId {
    if (!/^(?:[0-9a-f]{4}){1,2}$/i.test(text)) throw new RangeError(`"${text}" is no model id`);
    return new ModelId(Number.parseInt(text, 16));
  }

  static ofVendor(companyId: number, modelId: number): ModelId {
    return ModelId.fromNumber(companyId * 0x10000 + modelId);
  }

  get isVendorModel(): boolean {
    return this.asNumber > 0xffff;
  }

  /** 4 upper-case hexadecimal digits, 8 for a company's model. */
  get asString(): string {
    return this.asNumber
      .toString(16)
      .toUpperCase()
      .padStart(this.isVendorModel ? 8 : 4, '0');
  }

  /** A name for people, such as "Light CTL Server". */
  description(): string {
    const name = SIG_MODELS.find(([, value]) => value === this.asNumber)?.[0];
    if (!name) return `${this.isVendorModel ? 'Vendor Model' : 'Model'} ${this.asString}`;
    return name
      .toLowerCase()
      .replace(/(?:^|_)\w/g, (start) => start.replace('_', ' ').toUpperCase())
      .replace(ACRONYMS, (word) => word.toUpperCase());
  }

  toString(): string {
    return this.asString;
  }

  toJSON(): string {
    return this.asString;
  }
}
