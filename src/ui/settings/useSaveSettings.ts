import { useRootNavigation } from '../navigation/useRootNavigation';
import { useTellDevice, type Write } from './useTellDevice';

/** Tells a device its settings and closes the page. What the device didn't take stays on the page. */
export function useSaveSettings(write: Write): { isSaving: boolean; save: () => void } {
  const { goBack } = useRootNavigation();
  const { isBusy, tell } = useTellDevice();
  return { isSaving: isBusy, save: () => void tell(write, goBack) };
}
