import { useRootNavigation } from '../navigation/useRootNavigation';
import { useSave, type Write } from '../screen/useSave';

/** Tells a device its settings and closes the page. What the device didn't take stays on the page. */
export function useSaveSettings(write: Write): { isSaving: boolean; save: () => void } {
  const { goBack } = useRootNavigation();
  const { isSaving, save } = useSave();
  return { isSaving, save: () => void save(write, goBack) };
}
