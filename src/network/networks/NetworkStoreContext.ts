/*
 * Lists the services and stores that the network store works with. NetworkStore hands part of them
 * on to the networks it makes, as their NetworkContext with itself added as networkStore, which is
 * why that field is left out here.
 */
import type { AppSettingsStore } from '@/core/app-settings/AppSettingsStore';
import type { DeviceInformationService } from '@/core/environment/deviceInformationService';
import type { FileService } from '@/core/services/FilesService';
import type { linkingService } from '@/core/services/LinkingService';
import type { PermissionsService } from '@/core/services/permissionsService';
import type { ShareFileService } from '@/core/services/ShareService';
import type { ConnectionStore } from '@/link/connection/ConnectionStore';
import type { PermissionsStore } from '@/link/phone/PermissionsStore';
import type { NetworkContext } from './NetworkContext';

/** What the composition root hands to the network store. */
export interface NetworkStoreContext extends Omit<NetworkContext, 'networkStore'> {
  /** Told whether the network that becomes active is one for demonstration. */
  setDemoMode(isDemo: boolean): void;
  permissionsStore: PermissionsStore;
  /**
   * The store awaits its initStore before it loads the network that opens with the app.
   */
  connectionStore: ConnectionStore;
  appStore: AppSettingsStore;
  fileService: FileService;
  deviceInformationService: DeviceInformationService;
  shareService: ShareFileService;
  permissionsService: PermissionsService;
  linkingService: typeof linkingService;
}
