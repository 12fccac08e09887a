/*
 * Declares the fatal error page, which takes no params and loads on demand.
 */
import type { Pages } from '@/ui/navigation/Pages';

export type FatalErrorRoutes = {
  FatalErrorScreen: undefined;
};

export const fatalErrorPages: Pages<FatalErrorRoutes> = {
  FatalErrorScreen: { load: () => import('./FatalErrorScreen') },
};
