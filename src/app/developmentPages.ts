import type { ComponentType } from 'react';
import type { Stores } from './stores';

/** What takes the place of the app for developers. Only browsers have an address that asks for it. */
export interface DevelopmentPages {
  /** The stories, without anything of the app around them. */
  Catalogue?: ComponentType;
  DevelopmentScreen?: ComponentType<{ stores: Stores }>;
}

export const developmentPages = (): DevelopmentPages => ({});
