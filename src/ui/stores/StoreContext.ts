/*
 * Hands the stores to views through React context; useStores throws where no provider supplies
 * them.
 */
import { createContext, useContext } from 'react';
import type { Stores } from '@/app/stores';

export const StoreContext = createContext<Stores | null>(null);

export function useStores(): Stores {
  const stores = useContext(StoreContext);
  if (!stores) throw new Error('Only views below StoreContext can reach the stores');
  return stores;
}
