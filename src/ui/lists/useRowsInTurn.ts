import { useDeferredValue } from 'react';

/** At least as many as there is room for on a phone. */
const ROWS_IN_SIGHT = 12;

/** For rows that are only a part of a page: those in sight come with it, all others once it can be used. */
export function useRowsInTurn<Row>(rows: readonly Row[]): readonly Row[] {
  const count = useDeferredValue(rows.length, Math.min(rows.length, ROWS_IN_SIGHT));
  return rows.slice(0, count);
}
