/** The phone has no room for something. */
export class NotStoredError extends Error {
  constructor(cause?: unknown) {
    super('Not stored', { cause });
  }
}
