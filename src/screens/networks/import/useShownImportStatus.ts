import { useRef } from 'react';
import { useNetworkStore } from '@/ui/stores/storeHooks';

/** The import that a page shows. It stays what it was while the page goes away, when nothing is imported any more. */
export function useShownImportStatus() {
  const { importStatus } = useNetworkStore().imports;
  const shown = useRef(importStatus);
  if (importStatus.type !== 'idle') shown.current = importStatus;
  return shown.current;
}
