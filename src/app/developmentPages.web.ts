import { lazy } from 'react';
import { StoryCatalogue } from '@/screens/development/StoryCatalogue';
import type { DevelopmentPages } from './developmentPages';

export type { DevelopmentPages } from './developmentPages';

const DevelopmentScreen = lazy(async () => {
  const page = await import('@/screens/development/DevelopmentScreen');
  return { default: page.DevelopmentScreen };
});

/** `?story` and `?development` ask for them. */
export function developmentPages(): DevelopmentPages {
  const address = new URLSearchParams(location.search);
  return {
    ...(address.has('story') && { Catalogue: StoryCatalogue }),
    ...(address.has('development') && { DevelopmentScreen }),
  };
}
