import { useEffect } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';
import type { NetworkImports } from '@/network/networks/NetworkImports';
import { type LeaveGuard, useLeaveGuard } from '@/ui/navigation/useLeaveGuard';
import { useAlertDuplicateNetwork } from '@/ui/screen/useAlertDuplicateNetwork';
import { usePreventInterruptProcessDialog } from '@/ui/screen/usePreventInterruptProcessDialog';
import { useNetworkStore } from '@/ui/stores/storeHooks';

interface ImportGuard {
  /** Takes the network in place of the one that the phone has; `keepsRest` keeps what only that one has. */
  onReplace: (network: NetworkDocument, keepsRest: boolean) => void;
  /** Where somebody goes who leaves after a failure; back unless told otherwise. */
  whenFailed?: LeaveGuard;
}

const isAtWork = ({ importStatus: { type }, uiIsProcessing }: NetworkImports): boolean =>
  type === 'loading' || (type !== 'error' && uiIsProcessing);

/**
 * Watches over the import that a page shows: asks what to do with a network that the phone has already, and lets
 * nobody leave while work or that question is open. The function that it returns is the page's own way out.
 */
export function useImportGuard({ onReplace, whenFailed }: ImportGuard) {
  const { t } = useTranslation();
  const networkStore = useNetworkStore();
  const status = networkStore.imports.importStatus;
  const isWorking = isAtWork(networkStore.imports);
  const { title, description } = tk.network_import.qr.abort_alert;
  const askToWait = usePreventInterruptProcessDialog(t(title), t(description), !isWorking);

  const duplicate = status.type === 'error' && status.reason === 'duplicate' ? status : undefined;
  const askToReplace = useAlertDuplicateNetwork();
  const askAbout = ({ network, comparison }: NonNullable<typeof duplicate>) =>
    askToReplace(comparison, {
      cancel: () =>
        networkStore.imports.setImportStatus({ type: 'error', reason: 'unknown', errorDate: Date.now() }),
      ok: () => onReplace(network, false),
      combine: () => onReplace(network, true),
    });
  // Asked once for each network, and again by whoever tries to leave without an answer.
  useEffect(() => {
    if (duplicate) askAbout(duplicate);
  }, [duplicate]);

  // However somebody leaves, the next import begins anew.
  useEffect(
    () => () => {
      const { imports } = networkStore;
      if (isAtWork(imports)) return;
      imports.setImportStatus({ type: 'idle' });
      imports.setDownloadStatus({ type: 'idle' });
    },
    [networkStore],
  );

  const guard = (): LeaveGuard | undefined => {
    if (duplicate) return () => askAbout(duplicate);
    if (isWorking) return () => askToWait();
    return networkStore.imports.uiIsImportError || networkStore.imports.uiIsDownloadError
      ? whenFailed
      : undefined;
  };
  return useLeaveGuard(guard());
}
