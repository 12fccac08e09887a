import type { Effect } from 'effect';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type AppServices, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { useReportFailure } from './useReportFailure';

interface Outcome<Value> {
  done?: (value: Value) => void;
  /** Tells the user, unless the page has more to say. */
  failed?: (failure: unknown) => void;
}

/**
 * What a page asks of the cloud, one thing at a time. It ends with the page: nobody has to wait for a cloud that
 * hangs, and nothing happens behind the back of somebody who has left.
 */
export function useCloudTask() {
  const report = useReportFailure();
  const [state, setState] = useState<'new' | 'running' | 'ended'>('new');
  const running = useRef<AbortController>(null);

  const cancel = useCallback(() => {
    running.current?.abort();
    running.current = null;
  }, []);
  useEffect(() => cancel, [cancel]);

  const run = useCallback(
    async <Value, Failure>(
      program: Effect.Effect<Value, Failure, AppServices>,
      { done, failed = report }: Outcome<Value> = {},
    ) => {
      if (running.current) return;
      const task = new AbortController();
      running.current = task;
      setState('running');
      /** Answers whether anybody still waits for the outcome. */
      const end = () => {
        if (running.current !== task) return false;
        running.current = null;
        setState('ended');
        return true;
      };
      await runPromiseSafe(program, { signal: task.signal }).then(
        (value) => end() && done?.(value),
        (failure) => end() && failed(failure),
      );
    },
    [report],
  );
  return { isRunning: state === 'running', hasEnded: state === 'ended', run, cancel };
}
