import type { drawings } from './drawings';

export type DrawingName = keyof typeof drawings;

/** One of the app's own drawings, which takes its colours from the theme. */
export interface DrawingSource {
  drawing: DrawingName;
}
