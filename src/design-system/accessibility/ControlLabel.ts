import { createContext, useContext } from 'react';

const ControlLabelContext = createContext<string | undefined>(undefined);

/** What a row says, which names the controls in it to screen readers. */
export const ControlLabel = ControlLabelContext.Provider;

/** The name of a control: its own, or else that of the row it stands in. */
export function useControlLabel(ownLabel?: string): string | undefined {
  const rowLabel = useContext(ControlLabelContext);
  return ownLabel || rowLabel;
}
