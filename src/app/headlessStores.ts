import { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { NetworkId } from '@/bluetooth-mesh/values/NetworkId';
import { NetworkKey } from '@/bluetooth-mesh/values/NetworkKey';
import { deviceInformationService } from '@/core/environment/deviceInformationService';
import type { Env } from '@/core/environment/Env';
import { metricsService } from '@/core/metrics/metricsService';
import { appService } from '@/core/services/AppService';
import { fileService } from '@/core/services/FilesService';
import { linkingService } from '@/core/services/LinkingService';
import { mmkvService } from '@/core/services/MMKVService';
import { permissionsService } from '@/core/services/permissionsService';
import { shareService } from '@/core/services/ShareService';
import { timeService } from '@/core/services/TimeService';
import { TranslationService } from '@/core/translation/TranslationService';
import { ConnectionStore } from '@/link/connection/ConnectionStore';
import { BleAdapterStore } from '@/link/phone/BleAdapterStore';
import { bleManagerService } from '@/link/phone/BleManagerService';
import { PermissionsStore } from '@/link/phone/PermissionsStore';
import { ScanStore } from '@/link/scan/ScanStore';
import { BackupStore } from '@/mesh/backups/BackupStore';
import { AppSettingsStore } from '@/mesh/settings/AppSettingsStore';
import { NetworkStore } from '@/network/networks/NetworkStore';

const meshService = { MeshAddress, NetworkId, NetworkKey };

/** The stores from the phone's radio up to the open network. Nothing has been read or started yet. */
export function headlessStores(env: Env) {
  const translationService = new TranslationService();
  const bleMeshLibrary = new BleMeshLibrary();
  const bleAdapterStore = new BleAdapterStore({ env, bleManagerService, appService });
  const permissionsStore = new PermissionsStore({ permissionsService, appService });
  const appStore = new AppSettingsStore({ deviceInformationService });
  const scanStore = new ScanStore({
    env,
    bleAdapterStore,
    permissionsStore,
    bleManagerService,
    translationService,
  });
  const connectionStore = new ConnectionStore({
    env,
    bleAdapterStore,
    scanStore,
    bleMeshService: bleMeshLibrary,
  });
  const backupStore = new BackupStore({ mmkvService });
  const networkStore = new NetworkStore({
    setDemoMode: () => {},
    env,
    translationService,
    permissionsStore,
    connectionStore,
    appStore,
    backupStore,
    fileService,
    deviceInformationService,
    bleMeshLibrary,
    shareService,
    permissionsService,
    linkingService,
    meshService,
    timeService,
    mmkvService,
    metricsService,
  });
  return {
    translationService,
    bleMeshLibrary,
    bleAdapterStore,
    permissionsStore,
    appStore,
    scanStore,
    connectionStore,
    backupStore,
    networkStore,
  };
}
