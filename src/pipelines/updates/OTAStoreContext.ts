import type { Env } from '@/core/environment/Env';
import type { FileService } from '@/core/services/FilesService';
import type { ConnectionStore } from '@/link/connection/ConnectionStore';
import type { ScanStore } from '@/link/scan/ScanStore';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import type { ProvisioningStore } from '../provisioning/ProvisioningStore';
import type { otaService } from './otaService';

/** What the composition root hands to the update store, and that to its tasks. */
export interface OTAStoreContext {
  env: Env;
  connectionStore: ConnectionStore;
  networkStore: NetworkStore;
  scanStore: ScanStore;
  provisionStore: ProvisioningStore;
  fileService: Pick<FileService, 'paths'>;
  otaService: typeof otaService;
}
