import type { Bytes } from '../../values/bytes';
import type { MeshAddress } from '../../values/MeshAddress';
import { ModelId } from '../../values/ModelId';
import type { Transition } from '../../values/Transition';
import type { BitReader, BitWriter } from './bits';

type Values = Readonly<Record<string, unknown>>;

interface Codec<Value, Input = Value> {
  /** Some fields depend on those before them. */
  read(from: BitReader, before: Values): Value;
  /** Without a value, which only optional fields may lack, it writes zeros. */
  write(to: BitWriter, value: Input | undefined, before: Values): void;
}

/** A parameter of a message: what it is called, and how it lies in the payload. */
export interface Field<Name extends string = string, Value = unknown, Input = Value>
  extends Codec<Value, Input> {
  readonly name: Name;
  /** The payload may end before this field. */
  readonly mayEnd?: boolean;
  /** Keeps the value out of every text. */
  readonly secret?: boolean;
}

export type AnyField = Field<string, unknown, never>;
export type ValueOf<F> = F extends Field<string, infer Value, never> ? Value : never;
export type InputOf<F> = F extends { write(to: BitWriter, value: infer Input, before: Values): void }
  ? Exclude<Input, undefined>
  : never;

/** Makes a kind of field, to be used under different names. */
export const kind =
  <Value, Input = Value>(codec: Codec<Value, Input>) =>
  <const Name extends string>(name: Name): Field<Name, Value, Input> => ({ ...codec, name });

const unsigned = (width: number): Codec<number> => ({
  read: (from) => from.take(width),
  write: (to, value = 0) => to.put(value, width),
});

const signed = (width: number): Codec<number> => {
  const range = 2 ** width;
  return {
    read(from) {
      const value = from.take(width);
      return value < range / 2 ? value : value - range;
    },
    write(to, value = 0) {
      const whole = Math.round(value);
      if (whole >= range / 2) throw new RangeError(`${value} doesn't fit ${width} bits with a sign`);
      to.put(whole < 0 ? whole + range : whole, width);
    },
  };
};

export const bits = <const Name extends string>(name: Name, width: number) => kind(unsigned(width))(name);
export const uint8 = kind(unsigned(8));
export const uint16 = kind(unsigned(16));
export const uint24 = kind(unsigned(24));
export const uint32 = kind(unsigned(32));
export const int16 = kind(signed(16));
export const int32 = kind(signed(32));

/** A number that counts on for ever while its field wraps around. */
export const transactionId = kind<number>({
  read: (from) => from.take(8),
  write: (to, value = 0) => to.put(value % 256, 8),
})('transactionId');

export const flag = <const Name extends string>(name: Name, width = 8) =>
  kind<boolean, boolean | number>({
    read: (from) => from.take(width) > 0,
    write: (to, value) => to.put(value ? 1 : 0, width),
  })(name);

/** A number that travels increased by a constant, so that it is never negative. */
export const shifted = <const Name extends string>(name: Name, width: number, shift: number) =>
  kind<number>({
    read: (from) => from.take(width) - shift,
    write: (to, value = -shift) => to.put(value + shift, width),
  })(name);

/** A field behind bits that have no meaning yet. */
export const reserved = <Name extends string, Value, Input>(
  width: number,
  field: Field<Name, Value, Input>,
): Field<Name, Value, Input> => ({
  name: field.name,
  read(from, before) {
    from.take(width);
    return field.read(from, before);
  },
  write(to, value, before) {
    to.put(0, width);
    field.write(to, value, before);
  },
});

export type Address = number | MeshAddress;

export const address = kind<number, Address>({
  read: (from) => from.take(16),
  write: (to, value = 0) => to.put(typeof value === 'number' ? value : value.asNumber, 16),
});

/** A fixed number of bytes. */
export const byteString = <const Name extends string>(name: Name, length: number) =>
  kind<number[], Bytes>({
    read: (from) => Array.from({ length }, () => from.take(8)),
    write(to, value = new Uint8Array(length)) {
      if (value.length !== length) throw new RangeError(`${name} has ${length} bytes, not ${value.length}`);
      for (const byte of Array.from(value)) to.put(byte, 8);
    },
  })(name);

/** All bytes up to the end. */
export const bytes = kind<number[], Bytes>({
  read: (from) => Array.from({ length: Math.floor(from.left / 8) }, () => from.take(8)),
  write(to, value = []) {
    for (const byte of Array.from(value)) to.put(byte, 8);
  },
});

/** As many items as the payload holds. */
export const list = <const Name extends string, Value, Input>(
  name: Name,
  item: (name: 'item') => Field<'item', Value, Input>,
) => {
  const { read, write } = item('item');
  return kind<Value[], readonly Input[]>({
    read(from, before) {
      const items: Value[] = [];
      while (from.left >= 8) items.push(read(from, before));
      return items;
    },
    write(to, value = [], before) {
      for (const entry of value) write(to, entry, before);
    },
  })(name);
};

type RecordValue<Fields extends readonly AnyField[]> = { [F in Fields[number] as F['name']]: ValueOf<F> };
type RecordInput<Fields extends readonly AnyField[]> = { [F in Fields[number] as F['name']]: InputOf<F> };

/** Several fields that belong together. */
export const group = <const Name extends string, const Fields extends readonly AnyField[]>(
  name: Name,
  ...fields: Fields
) =>
  kind<RecordValue<Fields>, RecordInput<Fields>>({
    read(from) {
      const values: Record<string, unknown> = {};
      for (const field of fields) values[field.name] = field.read(from, values);
      return values as RecordValue<Fields>;
    },
    write(to, value) {
      const values: Record<string, unknown> = { ...value };
      for (const field of fields) field.write(to, values[field.name] as never, values);
    },
  })(name);

export const transition = <const Name extends string>(name: Name): Field<Name, Transition> =>
  group(name, bits('steps', 6), bits('resolution', 2));

export const retransmit = <const Name extends string>(name: Name) =>
  group(name, bits('count', 3), bits('intervalSteps', 5));

export const sigModelId = kind<ModelId>({
  read: (from) => ModelId.fromNumber(from.take(16)),
  write: (to, value) => to.put(value?.asNumber ?? 0, 16),
});

export const vendorModelId = kind<ModelId>({
  read: (from) => ModelId.ofVendor(from.take(16), from.take(16)),
  write(to, value) {
    const id = value?.asNumber ?? 0;
    to.put(Math.floor(id / 0x10000), 16);
    to.put(id % 0x10000, 16);
  },
});

/** A model of either kind at the end of a payload, whose length tells the kind. */
export const modelId = kind<ModelId>({
  read: (from, before) => (from.left > 16 ? vendorModelId : sigModelId)('model').read(from, before),
  write: (to, value, before) =>
    (value?.isVendorModel ? vendorModelId : sigModelId)('model').write(to, value, before),
});

/** Fields at the end of a message that are there together or not at all; the first one given decides. */
export const optional = <const Fields extends readonly AnyField[]>(...fields: Fields) =>
  fields.map((field, i) => ({ ...field, mayEnd: i === 0 })) as unknown as {
    readonly [I in keyof Fields]: Fields[I] & Optional;
  };

/** Marks the type of a field that a message may lack. */
export interface Optional {
  readonly mayEnd: boolean;
}

export const secret = <F extends AnyField>(field: F): F => ({ ...field, secret: true });
