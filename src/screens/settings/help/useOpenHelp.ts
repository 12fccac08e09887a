import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useStores } from '@/ui/stores/StoreContext';
import type { HelpEntry } from './HelpEntry';

/** Opens a page of the manual above the one that names it. */
export function useOpenHelp() {
  const { push } = useRootSettingsNavigation();
  const { helpStore } = useStores();
  return (help: HelpEntry) => {
    helpStore.setHelp(help);
    push('HelpDetailScreen');
  };
}
