import type { Effect } from 'effect';
import { useCallback, useEffect, useRef, useState } from 'react';
import { type AppServices, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { useSnackbar } from '@/ui/feedback/SnackbarViewContainer';
import { useReportFailure } from './useReportFailure';

interface Options<Value> {
  done?: (value: Value) => void;
  /** Tells the user, unless the page has more to say. */
  failed?: (failure: unknown) => void;
  /** For what is of no use without the page, or would come as a surprise. */
  endsWithPage?: boolean;
}

/**
 * What a page asks of the cloud, one thing at a time. Nobody has to wait for a cloud that hangs: whoever leaves hears
 * no more of it, but what the cloud may have begun goes on, or the app would know less than the cloud has done.
 */
export function useCloudTask() {
  const report = useReportFailure();
  const { clear } = useSnackbar();
  const [state, setState] = useState<'new' | 'running' | 'ended'>('new');
  const running = useRef<{ leave: () => void }>(null);

  const leave = useCallback(() => {
    running.current?.leave();
    running.current = null;
  }, []);
  useEffect(() => leave, [leave]);

  const run = useCallback(
    async <Value, Failure>(
      program: Effect.Effect<Value, Failure, AppServices>,
      { done, failed = report, endsWithPage = false }: Options<Value> = {},
    ) => {
      if (running.current) return;
      clear();
      const abort = new AbortController();
      const task = { leave: () => endsWithPage && abort.abort() };
      running.current = task;
      setState('running');
      /** Answers whether anybody still waits for the outcome. */
      const end = () => {
        if (running.current !== task) return false;
        running.current = null;
        setState('ended');
        return true;
      };
      await runPromiseSafe(program, { signal: abort.signal }).then(
        (value) => end() && done?.(value),
        (failure) => end() && failed(failure),
      );
    },
    [report, clear],
  );
  return { isRunning: state === 'running', hasEnded: state === 'ended', run, leave };
}
