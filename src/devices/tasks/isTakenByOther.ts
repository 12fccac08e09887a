import { filter, firstValueFrom } from 'rxjs';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { ConnectionStore } from '@/link/connection/ConnectionStore';
import type { Device } from '../model/Device';

const TIME_TO_FIND_ANY = 5000;

/**
 * Whether a device that no scan finds answers through the others. Then somebody else's phone is connected to it, and a
 * device takes one at a time.
 */
export async function isTakenByOther(
  { node, network }: Device,
  connectionStore: Pick<ConnectionStore, 'createTaskForTarget'>,
): Promise<boolean> {
  const task = connectionStore.createTaskForTarget(network.link.anyNode, 'ask who has the device');
  const end = firstValueFrom(
    task.rxState.pipe(
      filter((state) => state.type === 'connected' || (state.type === 'idle' && state.reason !== 'unknown')),
    ),
  );
  try {
    task.start({ duration: TIME_TO_FIND_ANY, retryCount: 0 });
    if ((await end).type !== 'connected') return false;
    await runPromiseSafe(node.mesh.getNetworkTransmit());
    return true;
  } catch {
    return false;
  } finally {
    task.cancel();
    task.dispose();
  }
}
