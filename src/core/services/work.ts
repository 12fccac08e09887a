import { useEffect } from 'react';
import { work } from '@/platform/work';

/** Keeps the app connected until the promise has settled. */
export function untilDone<Result>(promise: Promise<Result>): Promise<Result> {
  const end = work.begin();
  promise.then(end, end);
  return promise;
}

/** Keeps the app connected for as long as the calling page is open, and at work. */
export function useWork(isAtWork: boolean): void {
  useEffect(() => (isAtWork ? work.begin() : undefined), [isAtWork]);
}
