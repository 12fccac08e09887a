/** The phone has no room for something. */
export class NotStoredError extends Error {
  constructor(cause?: unknown) {
    super(cause instanceof Error ? `Not stored: ${cause.message}` : 'Not stored', { cause });
  }
}

/** Whether the phone is to blame for a failure, and not the device: the state of a task holds that of its step. */
export function isPhoneFull(failure: unknown): boolean {
  if (failure instanceof NotStoredError) return true;
  if (typeof failure !== 'object' || failure === null) return false;
  const { taskState, cause, err } = failure as Record<string, unknown>;
  return [taskState, cause, err].some(isPhoneFull);
}
