import { Logger } from '@/core/logger/Logger';
import { untilDone } from '@/core/services/ongoingWork';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import { filePicker } from '@/platform/filePicker';

const logger = new Logger('NetworkOptionsViewController');

/** Lets the user choose a file and starts its import. Answers whether there is something to import. */
export async function pickNetworkFile(networkStore: NetworkStore): Promise<boolean> {
  if (networkStore.imports.importStatus.type === 'loading') return false;
  networkStore.imports.setImportStatus({ type: 'loading' });
  const hasReadPermissions = await networkStore.ctx.permissionsService.requestFileReadPermissions();
  logger.debug('hasReadPermissions', hasReadPermissions);
  // Whoever cancels the dialog has chosen nothing.
  const [file] = hasReadPermissions ? await untilDone(filePicker.pick()).catch(() => []) : [];
  if (!file) {
    networkStore.imports.setImportStatus({ type: 'idle' });
    return false;
  }
  logger.debug(`selected file: ${file.uri}`);
  networkStore.imports.processImport(file.uri);
  return true;
}
