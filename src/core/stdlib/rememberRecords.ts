import { runInAction } from 'mobx';

/** Answers how to put all of them back to what they are now. */
export function rememberRecords(holders: Iterable<{ record: unknown }>): () => void {
  const former = Array.from(holders, (holder) => ({ holder, record: holder.record }));
  return () =>
    runInAction(() => {
      for (const { holder, record } of former) holder.record = record;
    });
}
