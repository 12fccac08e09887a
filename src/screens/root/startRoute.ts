/*
 * Chooses the first page from the stored state and one feature flag; the first check that fits
 * wins.
 */
import type { RootRoutes } from '@/ui/navigation/RootRoutes';
import { isFileLink } from './isFileLink';

interface StartState {
  appStartUrl: string | null;
  isFirstStart: boolean;
  hasActiveNetwork: boolean;
}

/** The page that the app opens with. */
export function startRoute(
  { appStartUrl, isFirstStart, hasActiveNetwork }: StartState,
  { onboardingAutoSkip }: { onboardingAutoSkip: boolean },
): keyof RootRoutes {
  // Wins over everything, even an open network or a first start.
  if (isFileLink(appStartUrl)) return 'LaunchImportLoadingScreen';
  // With the flag set, a first start is treated like any other.
  if (isFirstStart && !onboardingAutoSkip) return 'OnboardingScreen';
  return hasActiveNetwork ? 'Root' : 'NetworkManagerScreen';
}
