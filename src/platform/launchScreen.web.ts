import type { LaunchScreen } from './launchScreen';

/** The page has one of its own, in `public/index.html`. */
export const launchScreen: LaunchScreen = { keep: () => {}, end: () => {} };
