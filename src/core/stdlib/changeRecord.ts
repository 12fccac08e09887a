import mapValues from 'lodash/mapValues';
import { storeOrUndo } from './storeOrUndo';

interface RecordHolder<Record> {
  readonly record: Record;
  update(changes: Partial<Record>): void;
}

/** Changes a record and stores it, or leaves it as it is and rejects. */
export function changeRecord<Record extends object>(
  holder: RecordHolder<Record>,
  changes: Partial<Record>,
  store: () => Promise<void>,
): Promise<void> {
  const former = holder.record;
  holder.update(changes);
  return storeOrUndo(store, () =>
    holder.update(mapValues(changes, (_, key) => former[key as keyof Record]) as Partial<Record>),
  );
}
