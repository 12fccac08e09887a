import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import { forgetLinking } from './alexaLinking';
import type { CloudStore } from './CloudStore';
import { sessionService } from './SecureSessionService';

const logger = new Logger('resetApp');

/** Deletes every network and the account from the phone. One part that can't be deleted doesn't save the others. */
export async function resetApp(networkStore: NetworkStore, cloudStore: CloudStore): Promise<void> {
  if (networkStore.isResettingNetwork) return;
  networkStore.setIsResettingNetwork(true);
  const steps = [
    // First, or what is on its way for the account would be stored anew.
    () => cloudStore.resetState(),
    () => networkStore.resetAll(),
    () => sessionService.clearAll(),
    () => runPromiseSafe(forgetLinking),
  ];
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      logger.error('Error resetting network', error instanceof Error ? error.name : undefined);
    }
  }
  networkStore.setIsResettingNetwork(false);
}
