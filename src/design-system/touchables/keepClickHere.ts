import type { TouchView } from './useTouchView';

/** Phones send no click after a touch. */
export const keepClickHere = (_view: TouchView | null): void => {};
