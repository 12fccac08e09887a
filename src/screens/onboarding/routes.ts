import type { Pages } from '@/ui/navigation/Pages';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type OnboardingRoutes = {
  OnboardingScreen: undefined;
};

export const onboardingPages: Pages<OnboardingRoutes> = {
  OnboardingScreen: {
    load: () => import('./OnboardingScreen'),
    options: { ...screenOptions.modalNone, statusBarStyle: 'light' },
  },
};
