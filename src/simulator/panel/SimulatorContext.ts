import { createContext, useContext, useSyncExternalStore } from 'react';

const SimulatorContext = createContext<SimulatorControls | null>(null);
export const SimulatorProvider = SimulatorContext.Provider;

/** The home and the phone of the page in the frame. */
export function useSimulator(): SimulatorControls {
  const simulator = useContext(SimulatorContext);
  if (!simulator) throw new Error('Only views below SimulatorProvider can reach the simulated home');
  return simulator;
}

/** Draws the calling view anew whenever something changes in the home. */
export function useChanges(): void {
  const simulator = useSimulator();
  useSyncExternalStore(simulator.subscribe, () => simulator.version);
}
