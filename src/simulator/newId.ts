import { v4 } from '@/core/stdlib/uuid';

/** A random UUID. Browsers make none at an address without https. */
export const newId = (): string => v4().toLowerCase();
