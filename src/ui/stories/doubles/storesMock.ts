/*
 * Builds the app's stores over doubles of the phone and opens a demo network in them. The order
 * follows the dependencies: the bridge, the services over it, the adapter and permission states,
 * then scanning, connection, the network store and the pipelines. Only then is the network made
 * from the network store's context, activated, asked what its devices can do and told to connect.
 * One bridge serves the radio service, the mesh library and the making of keys.
 */
import type { Stores } from '@/app/stores';
import { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import { MeshBridge } from '@/bluetooth-mesh/MeshBridge';
import { kindOf } from '@/catalogue/deviceTypes';
import { getLocalizedDeviceDefaultName } from '@/catalogue/typeName';
import { AppSettingsStore } from '@/core/app-settings/AppSettingsStore';
import { deviceInformationService } from '@/core/environment/deviceInformationService';
import { defaultEnv, type Env } from '@/core/environment/Env';
import { timeService } from '@/core/services/TimeService';
import { TranslationService } from '@/core/translation/TranslationService';
import { useTranslation } from '@/core/translation/translations';
import { ConnectionStore } from '@/link/connection/ConnectionStore';
import { BleAdapterState } from '@/link/phone/BleAdapterState';
import { BleAdapterStore } from '@/link/phone/BleAdapterStore';
import { BleManagerService } from '@/link/phone/BleManagerService';
import { PermissionsStore } from '@/link/phone/PermissionsStore';
import { ScanStore } from '@/link/scan/ScanStore';
import { BackupStore } from '@/mesh/backups/BackupStore';
import { Network } from '@/network/networks/Network';
import { NetworkStore } from '@/network/networks/NetworkStore';
import { ProvisioningStore } from '@/pipelines/provisioning/ProvisioningStore';
import { OTAStore } from '@/pipelines/updates/OTAStore';
import { otaService } from '@/pipelines/updates/otaService';
import { type ExampleDevice, exampleNetwork } from './exampleNetwork';
import {
  appServiceMock,
  fileServiceMock,
  keyValueStoreMock,
  linkingServiceMock,
  metricsServiceMock,
  permissionsServiceMock,
  radioMock,
  shareServiceMock,
} from './phoneMocks';

/**
 * Ties the result to the real store types, so a store that is named here but left out of the
 * returned object fails to compile.
 */
export type StoresMock = Pick<
  Stores,
  | 'env'
  | 'appStore'
  | 'bleAdapterStore'
  | 'permissionsStore'
  | 'scanStore'
  | 'connectionStore'
  | 'networkStore'
  | 'provisionStore'
  | 'otaStore'
  | 'services'
>;

/**
 * The app's own stores over a phone that isn't there, with a demo network whose devices answer. Whoever makes them
 * disposes of the network.
 */
export async function storesMock(
  devices: readonly ExampleDevice[] = [],
  overrides: Partial<Env> = {},
): Promise<StoresMock> {
  // Overrides win over the defaults, even one that is given as undefined. The spread makes a new
  // object, so defaultEnv stays unchanged for other stories.
  const env = { ...defaultEnv, ...overrides };
  const bridge = new MeshBridge(radioMock(), keyValueStoreMock());
  const bleManagerService = new BleManagerService(bridge);
  const bleMeshLibrary = new BleMeshLibrary(bridge);
  // Demo devices are no members of the mesh: the stack would wait for what they say there.
  bleMeshLibrary.asyncImportJson = async () => {};
  const translationService = new TranslationService({ kindOf, getLocalizedDeviceDefaultName });
  // Put in before the service is handed to the scan and network stores below.
  translationService.t = useTranslation().t;

  const bleAdapterStore = new BleAdapterStore({ env, bleManagerService, appService: appServiceMock });
  // Location, adapter and permission states are set by hand instead of being awaited from the
  // doubles, so a story starts with Bluetooth on and allowed.
  bleAdapterStore.setLocationEnabled(true);
  bleAdapterStore.setState(BleAdapterState.poweredOn);
  const permissionsStore = new PermissionsStore({
    permissionsService: permissionsServiceMock,
    appService: appServiceMock,
    bleManagerService,
  });
  permissionsStore.setIsBlePermissionGranted(true);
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
  // Separate from the storage given to the bridge. The backup store and the network store share
  // this one, and it goes when they do.
  const mmkvService = { mmkv: keyValueStoreMock() };
  const networkStore = new NetworkStore({
    setDemoMode: () => {},
    env,
    translationService,
    permissionsStore,
    connectionStore,
    appStore,
    backupStore: new BackupStore({ mmkvService }),
    fileService: fileServiceMock,
    deviceInformationService,
    bleMeshLibrary,
    shareService: shareServiceMock,
    permissionsService: permissionsServiceMock,
    linkingService: linkingServiceMock,
    timeService,
    mmkvService,
    metricsService: metricsServiceMock,
  });
  // What both pipelines need. The update store also takes the provisioning store, so that one has
  // to be made first.
  const pipelines = { env, connectionStore, networkStore, scanStore };
  const provisionStore = new ProvisioningStore({ ...pipelines, bleMeshService: bleMeshLibrary });
  const otaStore = new OTAStore({ ...pipelines, provisionStore, fileService: fileServiceMock, otaService });

  const network = new Network(
    networkStore.networkContext,
    exampleNetwork(devices, () => bridge.generateKey()),
  );
  // Comes before the connecting, and makes this the networkActive through which StoryStores later
  // disposes of the network.
  await networkStore.activateNetwork(network);
  // The example devices start without knowing what they can do, so they are asked before a story
  // draws them. They are asked together, and one failure rejects the whole of storesMock. With no
  // devices this resolves at once.
  await Promise.all(network.deviceStore.devices.map((device) => device.mesh.getCompositionData()));
  // Not awaited, so the stores may be handed out before the link is up. Whoever needs the
  // connection waits for network.link.isConnected, as the test does. The condition accepts
  // whichever device is found.
  network.link.connect({ type: 'find', find: () => true });

  return {
    env,
    appStore,
    bleAdapterStore,
    permissionsStore,
    scanStore,
    connectionStore,
    networkStore,
    provisionStore,
    otaStore,
    services: { translationService },
  };
}
