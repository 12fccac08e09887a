import type { TransitionResolution } from './Transition';

/** The time between two publications of a model; 0 steps publish changes only. */
export interface Period {
  /** 0 to 63. */
  steps: number;
  resolution: TransitionResolution;
}

export const Period = {
  fromSteps: (steps: number, resolution: TransitionResolution): Period => ({ steps, resolution }),
};
