import type { FeatureFlags } from './FeatureFlags';

/** What the page's address turns on. Phones have none. */
export const addressFlags = (): Partial<FeatureFlags> => ({});
