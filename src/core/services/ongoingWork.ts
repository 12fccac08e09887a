const ongoing = new Set<Promise<unknown>>();

/** Keeps the app connected until the work has ended, even if nobody looks at it any more. */
export function untilDone<Result>(work: Promise<Result>): Promise<Result> {
  const end = () => ongoing.delete(work);
  ongoing.add(work);
  work.then(end, end);
  return work;
}

export async function allWorkDone(): Promise<void> {
  // What ends may be followed by something, and so may the news that the app is left.
  for (let turns = 0; turns < 10; turns += 1) {
    await undefined;
    if (ongoing.size === 0) continue;
    await Promise.allSettled(ongoing);
    turns = 0;
  }
}
