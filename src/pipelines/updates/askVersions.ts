import { filter, firstValueFrom, skip } from 'rxjs';
import type { ConnectionStore } from '@/link/connection/ConnectionStore';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';

/**
 * Lets a member of the network tell its versions itself, through a link of its own. Rejects if the phone can't reach it,
 * or if it has joined anew with another phone.
 */
export async function askVersions(
  node: MeshDbNode,
  id: string,
  connectionStore: Pick<ConnectionStore, 'createTaskForTarget'>,
): Promise<void> {
  const link = connectionStore.createTaskForTarget({ type: 'id', id }, 'connection to ask for the versions');
  const hasSettled = link.rxState.pipe(
    skip(1),
    filter(({ type }) => type === 'connected' || type === 'idle'),
  );
  const state = firstValueFrom(hasSettled);
  link.start();
  try {
    if ((await state).type === 'idle') throw new Error('the device can not be reached');
    await node.primaryDevice?.upkeep.updateVersion();
  } finally {
    link.cancel();
    link.dispose();
  }
}
