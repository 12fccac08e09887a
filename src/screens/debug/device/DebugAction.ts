import { Logger } from '@/core/logger/Logger';
import type { Device } from '@/devices/model/Device';
import type { TextKey } from '@/i18n/TextKey';
import type { Network } from '@/network/networks/Network';
import type { NetworkStore } from '@/network/networks/NetworkStore';

/** What the buttons of the debug page work on. */
export interface DebugSubject {
  device: Device;
  network: Network;
  networkStore: NetworkStore;
}

/** A button of the debug page. It is marked when the device refuses, or doesn't answer. */
export interface DebugAction {
  title: string | { key: TextKey };
  press: (subject: DebugSubject) => Promise<void>;
}

export interface DebugSection {
  title: string | { key: TextKey };
  actions: readonly DebugAction[];
}

interface Exchange<Result> {
  /** Written to the log. */
  log: string;
  /** Shown until the device has answered. */
  asks?: string;
  run: (subject: DebugSubject) => Promise<Result>;
  /** What the page shows in the end. */
  answers?: (result: Result, subject: DebugSubject) => string;
}

export const logger = new Logger('DeviceDebug');

/** The kind of the error, and with which status a device has refused. */
const failureText = (error: unknown): string => {
  const { name, message, status } = error as Partial<Error & { status: number }>;
  return ['error:', name, message, status].filter((part) => part !== undefined && part !== '').join(' ');
};

/** An action that tells below the page and in the log what came back, or that nothing did. */
export const action = <Result>(
  title: DebugAction['title'],
  { log, asks = '…', run, answers = () => 'done' }: Exchange<Result>,
): DebugAction => ({
  title,
  press: async (subject) => {
    const { networkStore } = subject;
    logger.debug(log);
    networkStore.debug.setDebugMessage(asks);
    try {
      const result = await run(subject);
      logger.debug(`${log}: done`, result);
      networkStore.debug.setDebugMessage(answers(result, subject));
    } catch (error) {
      networkStore.debug.setDebugMessage(failureText(error));
      throw error;
    }
  },
});
