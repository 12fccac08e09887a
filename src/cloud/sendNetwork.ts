import { Effect } from 'effect';
import type { Network } from '@/network/networks/Network';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import { attempt } from './attempt';
import type { NetworkInfo } from './client/records';

/**
 * Sends a file of a network with the given call, and notes in the phone's list what the cloud has now: changes that
 * were made while the file was on its way aren't in it.
 */
export const sendNetwork = <Failure>(
  network: Network,
  networkStore: NetworkStore,
  call: (file: { name: string; uri: string }) => Effect.Effect<NetworkInfo, Failure>,
) =>
  Effect.gen(function* () {
    const saves = networkStore.list.getNetworkOverviewById(network.id)?.saves;
    const info = yield* Effect.acquireUseRelease(
      attempt(() => network.prepareNetworkForUpload()),
      (uri) => call({ name: network.name, uri }),
      (uri) => Effect.ignore(attempt(() => networkStore.ctx.fileService.unlink(uri))),
    );
    const overview = networkStore.list.getNetworkOverviewById(network.id);
    const { id, updateDate } = info;
    overview?.setCloudInfo({ id, updateDate, updatedLocally: overview.saves !== saves });
    return info;
  });
