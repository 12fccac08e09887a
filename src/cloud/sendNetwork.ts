import { Effect } from 'effect';
import { v4 } from '@/core/stdlib/uuid';
import type { Network } from '@/network/networks/Network';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import { attempt } from './attempt';
import type { NetworkInfo } from './client/records';

/**
 * Sends a file of a network with the given call, and notes in the phone's list what the cloud has now. If the answer is
 * lost, the file is known again by its id.
 */
export const sendNetwork = <Failure>(
  network: Network,
  networkStore: NetworkStore,
  call: (file: { name: string; uri: string }) => Effect.Effect<NetworkInfo, Failure>,
) =>
  Effect.gen(function* () {
    const uploadId = v4();
    const overview = () => networkStore.list.getNetworkOverviewById(network.id);
    overview()?.startUpload(uploadId);
    const info = yield* Effect.acquireUseRelease(
      attempt(() => network.prepareNetworkForUpload(uploadId)),
      (uri) => call({ name: network.name, uri }),
      (uri) => Effect.ignore(attempt(() => networkStore.ctx.fileService.unlink(uri))),
    );
    overview()?.endUpload(info);
    return info;
  });
