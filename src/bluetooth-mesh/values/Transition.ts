export enum TransitionResolution {
  HundredMilliseconds = 0,
  Seconds = 1,
  TenSeconds = 2,
  TenMinutes = 3,
}

const MILLISECONDS = [100, 1_000, 10_000, 600_000];
const UNKNOWN_STEPS = 63;

/** How long a change of state takes. */
export interface Transition {
  /** 0 to 62; a node that can't tell reports 63. */
  steps: number;
  resolution: TransitionResolution;
}

export const Transition = {
  fromSteps: (steps: number, resolution: TransitionResolution): Transition => ({ steps, resolution }),

  /** The duration, if the node knows it. */
  milliseconds: ({ steps, resolution }: Transition): number | undefined =>
    steps === UNKNOWN_STEPS ? undefined : steps * MILLISECONDS[resolution]!,
};
