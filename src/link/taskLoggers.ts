import type { Logger } from '@/core/logger/Logger';

/** Gives each task of a kind a logger with its number, so that the records of several can be told apart. */
export function taskLoggers(logger: Logger, kind: string): () => Logger {
  let count = 0;
  return () => {
    const id = count++;
    return logger.child({ context: { id }, prefix: `${kind} task ${String(id).padStart(2, '0')}: ` });
  };
}
