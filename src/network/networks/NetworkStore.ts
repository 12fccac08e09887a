import { Effect } from 'effect';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshService } from '@/core/services/MeshService';
import { AdminStore } from '../admin/AdminStore';
import { isPlainPin, makePinVerifier } from '../admin/pinVerifier';
import { OnboardingUIController } from '../onboarding/OnboardingUIController';
import { Network } from './Network';
import type { NetworkContext } from './NetworkContext';
import { deleteSharedFiles } from './NetworkFile';
import { NetworkImportStore } from './NetworkImportStore';
import { logger } from './NetworkListStore';
import type { NetworkOverviewModel } from './NetworkOverviewModel';
import type { NetworkStoreContext } from './NetworkStoreContext';
import { withPlaceForPhone } from './provisioners';

/** Taps on the version that turn the debug mode on, and off again. */
const TAPS_ON = 10;
const TAPS_OFF = 13;

/** Every network of the phone, the lock, and how far the app has come in starting. */
export class NetworkStore extends NetworkImportStore {
  readonly adminStore: AdminStore;
  readonly onboardingUIController: OnboardingUIController;
  isFirstStart = false;
  isLoadingAppComplete = false;
  /** The link or file that the app was last opened with. */
  appStartUrl: string | null = null;
  uiOverviewSelection: NetworkOverviewModel | null = null;
  isAdvancedMode = false;
  isDebugMode: boolean;
  debugModeCounter = 0;
  debugMessage = '';
  debugProvisioningLog = '';
  debugHasDbMissmatch = false;
  isResettingNetwork = false;

  constructor(ctx: NetworkStoreContext) {
    super(ctx);
    this.isDebugMode = ctx.env.isDev;
    this.adminStore = new AdminStore({ networkStore: this });
    this.onboardingUIController = new OnboardingUIController({ networkStore: this });
    makeObservable(this, {
      isFirstStart: observable,
      isLoadingAppComplete: observable,
      appStartUrl: observable,
      uiOverviewSelection: observableRef,
      isAdvancedMode: observable,
      isDebugMode: observable,
      debugModeCounter: observable,
      debugMessage: observable,
      debugProvisioningLog: observable,
      debugHasDbMissmatch: observable,
      isResettingNetwork: observable,
      networkContext: computed,
      setIsFirstStart: action,
      setIsLoadingAppComplete: action,
      setAppStartUrl: action,
      uiSetOverviewSelection: action,
      setIsAdvancedMode: action,
      setIsDebugMode: action,
      setIsResettingNetwork: action,
      setDebugMessage: action,
      setDebugHasDbMissmatch: action,
      onPressVersionToEnableDebug: action,
      addProvisioningLogPoint: action,
      resetProvisioningLogPoint: action,
    });
  }

  get networkContext(): NetworkContext {
    const { ctx } = this;
    return {
      env: ctx.env,
      meshService: ctx.meshService,
      networkStore: this,
      bleMeshLibrary: ctx.bleMeshLibrary,
      translationService: ctx.translationService,
      timeService: ctx.timeService,
      backupStore: ctx.backupStore,
      mmkvService: ctx.mmkvService,
      metricsService: ctx.metricsService,
    };
  }

  async initStore(): Promise<void> {
    // Before anything can save: the record would be written without its networks and without the PIN.
    const record = Effect.runSync(this.loadFromStorage());
    const { onboardingAutoSkip } = this.ctx.env.featureFlags;
    this.setNetworks(record.networks.map((entry) => this.overviewOf(entry)));
    this.setAdminPin(record.adminPin);
    this.setIsFirstStart(record.onboardingAppVersion === null && !onboardingAutoSkip);

    void deleteSharedFiles(this.ctx.fileService);
    await this.connectionStore.initStore();
    const launchLink = (await this.ctx.linkingService.getInitialURL()) ?? null;
    this.setAppStartUrl(launchLink);
    void this.ctx.fileService.deleteLeftCopies(launchLink);
    await runPromiseSafe(
      Effect.map(MeshService, (service) =>
        service.addMessageListener((message) => this.networkActive?.link.handleMeshMessage(message)),
      ),
    );
    if (record.active && (await this.activateNetworkById(record.active))) this.networkActive?.link.connect();
    if (onboardingAutoSkip && this.networks.length === 0) await this.createFirstNetwork();
    if (record.adminPin && isPlainPin(record.adminPin)) this.hidePlainPin(record.adminPin);
  }

  async dismissOnboarding(): Promise<void> {
    this.setIsFirstStart(false);
    await this.save();
  }

  setIsFirstStart(isFirst: boolean): void {
    this.isFirstStart = isFirst;
  }

  setIsLoadingAppComplete(isComplete: boolean): void {
    this.isLoadingAppComplete = isComplete;
  }

  setAppStartUrl(url: string | null): void {
    this.appStartUrl = url;
  }

  uiSetOverviewSelection(overview: NetworkOverviewModel | null): void {
    this.uiOverviewSelection = overview;
  }

  setIsAdvancedMode(isOn: boolean): void {
    this.isAdvancedMode = isOn;
  }

  onToggleAdvancedMode = (): void => this.setIsAdvancedMode(!this.isAdvancedMode);

  setIsDebugMode(isOn: boolean): void {
    this.isDebugMode = isOn;
  }

  onToggleDebugMode = (): void => this.setIsDebugMode(!this.isDebugMode);

  /** Testers switch the debug mode by every tap; others have to know how many it takes. */
  onPressVersionToEnableDebug(): void {
    if (this.ctx.env.isDev || this.isPrereleaseApp) {
      this.onToggleDebugMode();
      return;
    }
    if (!this.isDebugMode && this.adminStore.isAdminUser && this.debugModeCounter === TAPS_ON) {
      this.setIsDebugMode(true);
    } else if (this.debugModeCounter === TAPS_OFF) {
      this.setIsDebugMode(false);
      this.debugModeCounter = 0;
    }
    this.debugModeCounter += 1;
  }

  setIsResettingNetwork(isResetting: boolean): void {
    this.isResettingNetwork = isResetting;
  }

  setDebugMessage(message: string): void {
    this.debugMessage = message;
  }

  clearDebugMessage(): void {
    this.setDebugMessage('');
  }

  setDebugHasDbMissmatch(hasMismatch: boolean): void {
    this.debugHasDbMissmatch = hasMismatch;
  }

  addProvisioningLogPoint(text: string): void {
    const line = `${timeOfDay(new Date())} - ${text}`;
    logger.debug(line);
    this.debugProvisioningLog += `\n${line}`;
  }

  resetProvisioningLogPoint(): void {
    this.debugProvisioningLog = '';
  }

  private async createFirstNetwork(): Promise<void> {
    if (!this.ctx.env.featureFlags.loadTestNetwork) return this.createActiveNetwork(true);
    const { testNetwork } = await import('@/mesh/fixtures/testNetwork');
    await this.adoptNetwork(new Network(this.networkContext, withPlaceForPhone(testNetwork())));
  }

  /** Takes a while, in which the lock holds. */
  private async hidePlainPin(pin: string): Promise<void> {
    const verifier = await makePinVerifier(pin);
    if (this.adminPin !== pin) return;
    this.setAdminPin(verifier);
    await this.save();
  }
}

/** 07:05:09 */
const timeOfDay = (date: Date): string =>
  [date.getHours(), date.getMinutes(), date.getSeconds()]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
