import { useEffect } from 'react';
import { backButton } from '@/platform/backButton';

interface Container {
  isReady(): boolean;
  canGoBack(): boolean;
  goBack(): void;
}

/** The browser's phone has no navigation of its own that would answer its back key. */
export function useBackKey(container: Container): void {
  useEffect(
    () =>
      backButton.onUnhandled(() => {
        if (!container.isReady() || !container.canGoBack()) return false;
        container.goBack();
        return true;
      }),
    [container],
  );
}
