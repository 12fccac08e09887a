/*
 * Answers the vendor messages that read and write properties, for one kind of property per
 * instance. The kind picks the model and the opcodes, while the values stay with the source. A
 * status reads the source again after a write, so the reply shows what the source then holds and
 * not what was asked for.
 */
import { vendorOpcode } from '@/bluetooth-mesh/messages/pdu';
import { VendorMessage } from '@/bluetooth-mesh/messages/VendorMessage';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Behaviour, CompanyAnswers } from '../Behaviour';
import { toBytes, toNumber } from '../littleEndian';

export const JUNG = 0x0527;

/** The model of each kind of property, and its opcodes by number. */
const KINDS = {
  admin: { model: 0x1011, get: 2, set: 3, setUnacknowledged: 4, status: 5 },
  manufacturer: { model: 0x1012, get: 8, status: 11 },
  user: { model: 0x1013, get: 14, status: 17 },
} as const;

const READ_AND_WRITE = 3;
/** Behind the id and the kind of access. */
const VALUE = 3;

export interface JungProperties {
  /** Nothing for a property that the device lacks. */
  read(id: number): readonly number[] | undefined;
  /**
   * A source without this is read-only: a set then gets the unchanged value as its answer.
   */
  write?(id: number, value: readonly number[]): void;
}

/** Reads and writes Jung's own properties, whose messages no table of the library holds. */
export class JungPropertyServer implements Behaviour {
  readonly models: readonly ModelId[];
  readonly companyAnswers: CompanyAnswers;

  constructor(
    kind: keyof typeof KINDS,
    private readonly source: JungProperties,
  ) {
    // The wider type lets all kinds be handled alike, though only admin has opcodes for setting.
    // For the others the spreads below add no answers.
    const opcodes: { model: number; get: number; status: number; set?: number; setUnacknowledged?: number } =
      KINDS[kind];
    const answer = (id: number) => this.status(vendorOpcode(JUNG, opcodes.status), id);
    const set: CompanyAnswers[number] = (payload, { refusal }) => {
      const id = toNumber(payload);
      // A refused set writes nothing and is answered with the bare id, just like a property that
      // the source lacks.
      if (refusal !== undefined) return VendorMessage(vendorOpcode(JUNG, opcodes.status), toBytes(id));
      // An empty value still counts as present; only undefined keeps the write from happening. The
      // byte for the kind of access is skipped and not checked.
      if (this.source.read(id)) this.source.write?.(id, payload.slice(VALUE));
      return answer(id);
    };
    this.models = [ModelId.ofVendor(JUNG, opcodes.model)];
    this.companyAnswers = {
      [vendorOpcode(JUNG, opcodes.get)]: (payload) => answer(toNumber(payload)),
      ...(opcodes.set && { [vendorOpcode(JUNG, opcodes.set)]: set }),
      ...(opcodes.setUnacknowledged && {
        // Writes just as an acknowledged set does, but drops the status.
        [vendorOpcode(JUNG, opcodes.setUnacknowledged)]: (payload, request) => {
          set(payload, request);
          return undefined;
        },
      }),
    };
  }

  private status(opcode: number, id: number) {
    const value = this.source.read(id);
    const head = toBytes(id);
    // Property 0x5003 with the value 2 gives 0x03, 0x50, 3, 2 behind the opcode.
    return VendorMessage(opcode, value ? [...head, READ_AND_WRITE, ...value] : head);
  }
}
