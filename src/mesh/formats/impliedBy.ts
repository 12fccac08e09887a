import { SchemaGetter } from 'effect';

/**
 * For a field that earlier versions lack, and whose meaning follows from others there: a record without it is read as
 * these say. Where they would say something wrong by now, it is written with `otherwise`.
 */
export const impliedBy = <Record extends object>(
  others: (record: Record) => Partial<Record> | undefined,
  otherwise: Partial<Record>,
) => ({
  decode: SchemaGetter.transform((record: Record): Record => ({ ...record, ...others(record) })),
  encode: SchemaGetter.transform(
    (record: Record): Record => (others(record) ? { ...record, ...otherwise } : record),
  ),
});
