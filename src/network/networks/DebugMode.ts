import { action, makeObservable, observable } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import type { NetworkStore } from './NetworkStore';

const logger = new Logger('store:network');

/** Taps on the version that turn the debug mode on, and off again. */
const TAPS_ON = 10;
const TAPS_OFF = 13;

/** What only experts see: settings that others had better leave alone, and what the app has noted for them. */
export class DebugMode {
  isAdvancedMode = false;
  isDebugMode: boolean;
  debugModeCounter = 0;
  debugMessage = '';
  debugProvisioningLog = '';

  constructor(private readonly networkStore: NetworkStore) {
    this.isDebugMode = networkStore.ctx.env.isDev;
    makeObservable(this, {
      isAdvancedMode: observable,
      isDebugMode: observable,
      debugModeCounter: observable,
      debugMessage: observable,
      debugProvisioningLog: observable,
      setIsAdvancedMode: action,
      setIsDebugMode: action,
      setDebugMessage: action,
      onPressVersionToEnableDebug: action,
      addProvisioningLogPoint: action,
      resetProvisioningLogPoint: action,
    });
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
    const { ctx, isPrereleaseApp, adminStore } = this.networkStore;
    if (ctx.env.isDev || isPrereleaseApp) {
      this.onToggleDebugMode();
      return;
    }
    if (!this.isDebugMode && adminStore.isAdminUser && this.debugModeCounter === TAPS_ON) {
      this.setIsDebugMode(true);
    } else if (this.debugModeCounter === TAPS_OFF) {
      this.setIsDebugMode(false);
      this.debugModeCounter = 0;
    }
    this.debugModeCounter += 1;
  }

  setDebugMessage(message: string): void {
    this.debugMessage = message;
  }

  clearDebugMessage(): void {
    this.setDebugMessage('');
  }

  addProvisioningLogPoint(text: string): void {
    const line = `${timeOfDay(new Date())} - ${text}`;
    logger.debug(line);
    this.debugProvisioningLog += `\n${line}`;
  }

  resetProvisioningLogPoint(): void {
    this.debugProvisioningLog = '';
  }
}

/** 07:05:09 */
const timeOfDay = (date: Date): string =>
  [date.getHours(), date.getMinutes(), date.getSeconds()]
    .map((part) => String(part).padStart(2, '0'))
    .join(':');
