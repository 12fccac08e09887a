export interface RippleStart {
  x: number;
  y: number;
  color: string;
  /** Limits the ripple to a circle in the middle. */
  radius?: number | null;
}

/** Phones draw the ripple of a touch target themselves. */
export const startRipple =
  (_target: unknown, _start: RippleStart): (() => void) =>
  () => {};
