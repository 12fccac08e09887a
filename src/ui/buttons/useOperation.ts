/*
 * Wraps an asynchronous operation for a button: it reports whether the operation runs or has
 * failed, and ignores presses meanwhile.
 */
import { useRef, useState } from 'react';
import { Logger } from '@/core/logger/Logger';
import { untilDone } from '@/core/services/work';

const logger = new Logger('operation');

/** Runs one operation at a time, and remembers how the last one ended. */
export function useOperation(operation: () => Promise<unknown>, startsRunning = false) {
  const [state, setState] = useState<'ready' | 'running' | 'failed'>(startsRunning ? 'running' : 'ready');
  // State changes only with the next render, so two quick presses could both find it ready. The
  // ref changes at once and stops the second.
  const isRunning = useRef(startsRunning);
  const run = async () => {
    if (isRunning.current) return;
    isRunning.current = true;
    setState('running');
    try {
      await untilDone(operation());
      setState('ready');
    } catch (error) {
      // The error ends here: callers of run learn of it only through hasFailed.
      logger.debug('error while loading', error);
      setState('failed');
    }
    isRunning.current = false;
  };
  return { isRunning: state === 'running', hasFailed: state === 'failed', run };
}
