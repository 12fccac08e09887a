/*
 * Holds the app's own settings as observable state and keeps them as one JSON record under a
 * single key. At the start, init reads the record, moving it over from the former store if need
 * be, decodes it and passes it through the setters; any failure leaves the defaults. Later each
 * choice changes the state first and then writes the whole record. The theme and the device
 * details take the change back if the write fails, while the mode keeps it until the app ends.
 */
import { Effect, Option } from 'effect';
import { action, actionBound, computed, makeObservable, observable } from 'mobx';
import type { DeviceInformationService } from '@/core/environment/deviceInformationService';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { AsyncStorageService } from '@/core/services/AsyncStorageService';
import { MMKVService } from '@/core/services/MMKVService';
import { NotStoredError } from '@/core/services/NotStoredError';
import { storeOrUndo } from '@/core/stdlib/storeOrUndo';
import { prerelease } from '@/core/stdlib/version';
import { APP_SETTINGS_KEY, type AppSettings, decodeAppStoreJson, encodeAppStoreJson } from './appSettings';

const logger = new Logger('store:app');

/** Settings of the app itself, whatever network is open. */
export class AppSettingsStore {
  /**
   * The version that runs now. It goes into each saved record and comes back at a later start as
   * onboadingCompleteVersion.
   */
  readonly appVersion: string;
  appMode: AppSettings['appMode'] = 'project';
  /** The version that saved the settings last. Whoever has saved any has been welcomed. */
  onboadingCompleteVersion: string | null = null;
  /** Null follows the phone. */
  appTheme: AppSettings['appTheme'] = null;
  deviceDetailExtended = false;

  constructor(ctx: { deviceInformationService: Pick<DeviceInformationService, 'getVersion'> }) {
    this.appVersion = ctx.deviceInformationService.getVersion();
    makeObservable(this, {
      appMode: observable,
      onboadingCompleteVersion: observable,
      appTheme: observable,
      deviceDetailExtended: observable,
      isFirstAppStart: computed,
      setOnboardingCompleteVersion: action,
      setAppMode: action,
      setAppTheme: action,
      setDeviceDetailExtended: action,
      onPressToggle: actionBound,
      onSelectMode: actionBound,
      onSelectTheme: actionBound,
      onSelectDeviceDetailsAppearance: actionBound,
    });
  }

  /**
   * Saving doesn't touch the version it depends on, so the answer stays the same during the first
   * run and changes when init reads the record at the next start.
   */
  get isFirstAppStart(): boolean {
    return this.onboadingCompleteVersion === null;
  }

  /**
   * For 2.3.0-beta.1 the parts include 'beta', so it is true. 2.3.0-rc.1 has neither name, and a
   * plain 2.3.0 has no parts at all, so both give false.
   */
  get isPrereleaseApp(): boolean {
    const names = prerelease(this.appVersion) ?? [];
    return names.includes('alpha') || names.includes('beta');
  }

  /** Never fails: without a record that can be read, everything keeps its default. */
  init() {
    return readRecord.pipe(
      Effect.flatMap((text) => decodeAppStoreJson(text).pipe(Effect.withSpan('init.app.decode'))),
      Effect.match({
        onSuccess: (record) => {
          // The record's version is the one that saved it, which may be older than appVersion.
          this.setOnboardingCompleteVersion(record.appVersion);
          this.setAppMode(record.appMode);
          this.setAppTheme(record.appTheme);
          // A record may lack this field; it then counts as not extended.
          this.setDeviceDetailExtended(record.deviceDetailExtended ?? false);
        },
        onFailure: (error) => logger.error('error while loading appstore', error),
      }),
    );
  }

  /** Never rejects: the settings hold until the app ends, even if they can't be stored. */
  async saveToStorage(): Promise<void> {
    await this.store().catch((error) => logger.error('error while saving appstore', error));
  }

  /**
   * An arrow function, because it is handed to storeOrUndo without its object. Whether encoding or
   * writing fails, callers get a NotStoredError with the cause in it.
   */
  private store = (): Promise<void> =>
    runPromiseSafe(
      Effect.gen({ self: this }, function* () {
        const store = yield* MMKVService;
        yield* store.set(APP_SETTINGS_KEY, yield* encodeAppStoreJson(this.toJSON()));
      }).pipe(Effect.mapError((cause) => new NotStoredError(cause))),
    );

  /**
   * What goes into the record. The version is the running one, not onboadingCompleteVersion, so
   * any save marks this version as welcomed.
   */
  toJSON(): AppSettings {
    const { appVersion, appMode, appTheme, deviceDetailExtended } = this;
    return { appVersion, appMode, appTheme, deviceDetailExtended };
  }

  setOnboardingCompleteVersion(version: string | null): void {
    if (version !== null && typeof version !== 'string') throw new Error('value needs to be string or null');
    this.onboadingCompleteVersion = version;
  }

  setAppMode(mode: AppSettings['appMode']): void {
    logger.debug(`setting app mode to ${mode}`);
    if (typeof mode !== 'string') throw new Error('value needs to be string');
    this.appMode = mode;
  }

  setAppTheme(theme: AppSettings['appTheme']): void {
    logger.debug(`setting app theme to ${theme}`);
    this.appTheme = theme;
  }

  setDeviceDetailExtended(isExtended: boolean): void {
    logger.debug(`setting device detailes extended ${isExtended}`);
    this.deviceDetailExtended = isExtended;
  }

  onPressToggle(): void {
    this.onSelectMode(this.appMode === 'project' ? 'user' : 'project');
  }

  onSelectMode(mode: AppSettings['appMode']): void {
    this.setAppMode(mode);
    // Not awaited: the mode holds at once, and saveToStorage logs a failure instead of rejecting.
    this.saveToStorage();
  }

  /** Rejects, and leaves it as it was, if it can't be stored. */
  onSelectTheme(theme: AppSettings['appTheme']): Promise<void> {
    // Has to be read before the setter runs, as it is what a failed write goes back to.
    const { appTheme: former } = this;
    this.setAppTheme(theme);
    return storeOrUndo(this.store, () => this.setAppTheme(former));
  }

  /** Rejects, and leaves it as it was, if it can't be stored. */
  onSelectDeviceDetailsAppearance(isExtended: boolean): Promise<void> {
    const { deviceDetailExtended: former } = this;
    this.setDeviceDetailExtended(isExtended);
    return storeOrUndo(this.store, () => this.setDeviceDetailExtended(former));
  }

  handleCompleteOnboarding(): void {
    logger.debug(`complete app onboarding at version ${this.appVersion}`);
    // Saving is all it takes: a record that exists is what makes the next start no longer the
    // first.
    this.saveToStorage();
  }
}

/** Early versions of the app kept the record in another store, from which it moves over once. */
const moveRecord = Effect.gen(function* () {
  const former = yield* AsyncStorageService;
  const store = yield* MMKVService;
  // Without a former record this fails, which ends in init as a failure and so leaves the
  // defaults, as at a first start.
  const text = yield* Effect.fromOption(yield* former.getString(APP_SETTINGS_KEY));
  // Written before the former record is deleted. If the write fails, the former one is still there
  // for the next start.
  yield* store.set(APP_SETTINGS_KEY, text);
  yield* former.delete(APP_SETTINGS_KEY);
  return text;
}).pipe(Effect.withSpan('init.app.migrate'));

const readRecord = Effect.gen(function* () {
  const store = yield* MMKVService;
  // A failed read counts as no record, so the former store is tried next.
  const found = yield* store.getString(APP_SETTINGS_KEY).pipe(
    Effect.orElseSucceed(() => Option.none<string>()),
    Effect.withSpan('init.app.load'),
  );
  return Option.isSome(found) ? found.value : yield* moveRecord;
});
