import { Logger } from '@/core/logger/Logger';
import { chooseFile } from '@/core/services/chooseFile';
import type { NetworkStore } from '@/network/networks/NetworkStore';

const logger = new Logger('NetworkOptionsViewController');

/** Lets the user choose a file and starts its import. Answers whether there is something to import. */
export async function pickNetworkFile(networkStore: NetworkStore): Promise<boolean> {
  if (networkStore.imports.importStatus.type === 'loading') return false;
  networkStore.imports.setImportStatus({ type: 'loading' });
  const file = await chooseFile(networkStore.ctx.permissionsService);
  if (!file) {
    networkStore.imports.setImportStatus({ type: 'idle' });
    return false;
  }
  logger.debug(`selected file: ${file.uri}`);
  networkStore.imports.processImport(file.uri);
  return true;
}
