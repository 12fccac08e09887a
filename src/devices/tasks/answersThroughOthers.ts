import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { ConnectionStore } from '@/link/connection/ConnectionStore';
import type { Device } from '../model/Device';

const TIME_TO_FIND_ANY = 5000;

/**
 * Whether a device that no scan finds answers through the others. Then it is too far away from the phone, or somebody
 * else's is connected to it: a device takes one at a time.
 */
export const answersThroughOthers = (
  { node, network }: Device,
  connectionStore: Pick<ConnectionStore, 'whileConnectedTo'>,
): Promise<boolean> =>
  connectionStore
    .whileConnectedTo(
      network.link.anyNode,
      'ask a device that was not found',
      () => runPromiseSafe(node.mesh.isAnswering()),
      { duration: TIME_TO_FIND_ANY, retryCount: 0 },
    )
    .catch(() => false);
