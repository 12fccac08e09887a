import type { MeshAddress } from '../values/MeshAddress';
import type { AccessMessage, Opcode } from './AccessMessage';

/** An access message that also holds its parameters by name. */
export class DecodedMessage<Code extends Opcode = Opcode> implements AccessMessage {
  source?: MeshAddress;
  readonly #shown: Record<string, unknown>;

  constructor(
    readonly opcode: Code,
    readonly payload: number[],
    values: Record<string, unknown> = {},
    secrets: readonly string[] = [],
  ) {
    Object.assign(this, values);
    this.#shown = Object.fromEntries(Object.entries(values).filter(([name]) => !secrets.includes(name)));
  }

  toString(): string {
    return `${this.opcode.debugDescription} ${JSON.stringify(this.#shown)}`;
  }

  /** Log records take this form, so it leaves out the payload, which may hold secrets. */
  toJSON(): Record<string, unknown> {
    return { message: this.opcode.debugDescription, source: this.source, ...this.#shown };
  }
}
