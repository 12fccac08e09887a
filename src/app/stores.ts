/*
 * Builds the app's long-lived objects and wires them by hand, handing each the earlier ones it
 * depends on. stores() constructs the whole graph synchronously and returns it at once, while the
 * objects that have something to read start in the background; didStoresLoad settles when those
 * starts are over. initialize runs such starts side by side and logs what fails, so a broken store
 * is reported without holding up the rest. The cloud account is looked up after the local stores
 * have settled, and again when the app becomes active.
 */
import { Cause, Effect } from 'effect';
import { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import { kindOf } from '@/catalogue/deviceTypes';
import { getLocalizedDeviceDefaultName } from '@/catalogue/typeName';
import { CloudStore } from '@/cloud/CloudStore';
import { meshCloudService } from '@/cloud/client/meshCloudService';
import { sessionService } from '@/cloud/SecureSessionService';
import { AppSettingsStore } from '@/core/app-settings/AppSettingsStore';
import { DebugLogStore } from '@/core/debug-log/DebugLogStore';
import { buildSettings } from '@/core/environment/buildSettings';
import { deviceInformationService } from '@/core/environment/deviceInformationService';
import type { Env } from '@/core/environment/Env';
import { Logger } from '@/core/logger/Logger';
import { metricsService } from '@/core/metrics/metricsService';
import { type AppServices, provideMeshService, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { appService } from '@/core/services/AppService';
import { fileService } from '@/core/services/FilesService';
import { linkingService } from '@/core/services/LinkingService';
import { mmkvService } from '@/core/services/MMKVService';
import { permissionsService } from '@/core/services/permissionsService';
import { shareService } from '@/core/services/ShareService';
import { timeService } from '@/core/services/TimeService';
import { TranslationService } from '@/core/translation/TranslationService';
import { FeedbackStore } from '@/design-system';
import { ConnectionStore } from '@/link/connection/ConnectionStore';
import { meshServiceLive } from '@/link/messages/MeshServiceLive';
import { BleAdapterStore } from '@/link/phone/BleAdapterStore';
import { bleManagerService } from '@/link/phone/BleManagerService';
import { PermissionsStore } from '@/link/phone/PermissionsStore';
import { ScanStore } from '@/link/scan/ScanStore';
import { BackupStore } from '@/mesh/backups/BackupStore';
import { releaseLinkInBackground } from '@/network/link/releaseLinkInBackground';
import { NetworkStore } from '@/network/networks/NetworkStore';
import { ProvisioningStore } from '@/pipelines/provisioning/ProvisioningStore';
import { OTAStore } from '@/pipelines/updates/OTAStore';
import { otaService } from '@/pipelines/updates/otaService';
import { EnoceanConfigurationStore } from '@/screens/enocean/EnoceanConfigurationStore';
import { HelpStore } from '@/screens/settings/help/HelpStore';
import { postToTracker } from './postToTracker';

// Runs while the module loads, so the mesh service is in place before stores() can be called and
// before initialize runs its first effect.
provideMeshService(meshServiceLive());

const logger = new Logger('stores');

/** Makes every long-lived object of the app, once, and starts those that have something to read first. */
export function stores(env: Env) {
  // Nobody waits for this: neither the construction below nor didStoresLoad depends on its end.
  void sessionService.forgetFormerInstallation();
  const debugLogStore = new DebugLogStore({ env, fileService, shareService });
  const { projectId, epicId, members } = buildSettings.tracker;
  const feedbackStore = new FeedbackStore({
    env: {
      shortcut: {
        token: env.feedback.token,
        projectId,
        epicId,
        members: [{ id: '', name: 'Other' }, ...members],
      },
      post: postToTracker,
      logger: new Logger('store:feedback'),
    },
  });
  const translationService = new TranslationService({ kindOf, getLocalizedDeviceDefaultName });
  // The one mesh library of the app. The connection and provisioning stores get it as
  // bleMeshService and the network store as bleMeshLibrary, so that they work on the same object;
  // a second instance would split them.
  const bleMeshLibrary = new BleMeshLibrary();
  const bleAdapterStore = new BleAdapterStore({ env, bleManagerService, appService });
  const permissionsStore = new PermissionsStore({ permissionsService, appService, bleManagerService });
  const appStore = new AppSettingsStore({ deviceInformationService });
  // The order of the constructors from here on follows their needs: scanning takes the adapter and
  // permissions, the connection takes scanning, the network takes the connection, and provisioning
  // and updates take the network. Moving one up would pass a constant before it has a value.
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
    timeService,
    mmkvService,
    metricsService,
  });

  const provisionStore = new ProvisioningStore({
    env,
    connectionStore,
    networkStore,
    scanStore,
    bleMeshService: bleMeshLibrary,
  });

  const otaStore = new OTAStore({
    env,
    connectionStore,
    networkStore,
    scanStore,
    provisionStore,
    fileService,
    otaService,
  });

  const helpStore = new HelpStore();

  const cloudStore = new CloudStore({
    env,
    networkStore,
    linkingService,
    meshCloudService: meshCloudService(env.cloudBaseUrl),
  });

  const enoceanConfigurationStore = new EnoceanConfigurationStore({
    // Asked afresh at each call, so the names are those of the network that is active then;
    // without an active network the list is empty.
    getDeviceNames: () => networkStore.networkActive?.deviceStore.devices.map(({ name }) => name) ?? [],
    provisioningStore: provisionStore,
  });

  // These starts run at the same time, so none may count on another being done. initStore gives a
  // promise, and a rejection of it becomes a defect of the effect, which initialize logs like an
  // ordinary failure. The loading flag is set in finally, so the app gets past loading whatever
  // happens here.
  const didStoresLoad = initialize({
    translations: translationService.init(),
    backup: backupStore.init(),
    debugLog: debugLogStore.init(),
    app: appStore.init(),
    permissions: permissionsStore.init(),
    ble: bleAdapterStore.init(),
    network: Effect.promise(() => networkStore.initStore()),
  }).finally(() => networkStore.setIsLoadingAppComplete(true));
  releaseLinkInBackground(networkStore, appService);
  // The app doesn't wait for the cloud, and asks again when it comes back to the front: it may have been offline, and
  // other phones, mailed links and services change the account, too.
  const findAccount = () => initialize({ cloud: cloudStore.initStore() });
  // The subscription begins after the first lookup has ended, so becoming active during the start
  // doesn't cause a second lookup beside it.
  didStoresLoad.then(findAccount).then(() =>
    appService.rxAppState.subscribe((state) => {
      if (state === 'active') findAccount();
    }),
  );

  return {
    env,
    debugLogStore,
    feedbackStore,
    bleAdapterStore,
    permissionsStore,
    appStore,
    scanStore,
    connectionStore,
    networkStore,
    provisionStore,
    otaStore,
    helpStore,
    cloudStore,
    enoceanConfigurationStore,
    translationService,
    services: { translationService },
    didStoresLoad,
  };
}

export type Stores = ReturnType<typeof stores>;

/** One store that can't start doesn't keep the others, or the app, from starting. */
async function initialize(
  steps: Record<string, Effect.Effect<unknown, unknown, AppServices>>,
): Promise<void> {
  // Each step handles its own cause before they are joined, because Effect.all would otherwise
  // stop at the first failure and interrupt the other steps. catchCause also takes defects, such
  // as a thrown exception, and squash makes one error of the cause for the log.
  const programs = Object.entries(steps).map(([name, step]) =>
    step.pipe(
      Effect.withSpan(`init.${name}`),
      Effect.catchCause((cause) =>
        Effect.sync(() => logger.error(`could not start ${name}`, Cause.squash(cause))),
      ),
    ),
  );
  await runPromiseSafe(Effect.all(programs, { concurrency: 'unbounded' }).pipe(Effect.withSpan('init')));
  logger.debug('loaded stores');
}
