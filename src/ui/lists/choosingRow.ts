import { createContext, useContext } from 'react';
import { useIsNetworkConnecting } from '../stores/storeHooks';

const ChoosingContext = createContext(false);

/** Tells the button in a row whether a press on the row chooses it. */
export const ChoosingRow = ChoosingContext.Provider;

/**
 * Whether a button that needs a connection keeps the presses that come too early: whoever presses a lamp's symbol
 * doesn't want the lamp's page. Where the row is to be chosen, that serves as well.
 */
export function useKeepsPresses(): boolean {
  const isConnecting = useIsNetworkConnecting() ?? false;
  return !useContext(ChoosingContext) && isConnecting;
}
