/**
 * Eased progress of an animation by its plain progress, 0 to 1. Runs on the UI thread at every frame: a
 * worklet that keeps and makes nothing.
 */
export type EasingCurve = (t: number) => number;
