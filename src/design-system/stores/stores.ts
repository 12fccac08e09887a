import type { FeedbackEnvironment } from '../feedback/FeedbackEnvironment';
import { FeedbackStore } from '../feedback/FeedbackStore';
import type { DesignSystemStores } from './FeedbackStoreContext';
import { ThemeStore } from './ThemeStore';

/** Builds the stores of the story catalogue. */
export const stores = (env: FeedbackEnvironment): DesignSystemStores => ({
  env,
  feedbackStore: new FeedbackStore({ env }),
  themeStore: new ThemeStore({ env }),
});
