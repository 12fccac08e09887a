import { Effect, Option, Schema } from 'effect';
import { v4 } from '@/core/stdlib/uuid';
import { KvoNetworkJsonSchema, uploadIdsOf } from '@/mesh/formats/networkDocument';
import type { Network } from '@/network/networks/Network';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import { attempt } from './attempt';
import type { CloudNetwork } from './CloudNetwork';
import type { LinvoMeshCloudNetworks } from './client/LinvoMeshCloudNetworks';
import type { NetworkInfo } from './client/records';
import { parseDocument } from './receiveNetwork';

const { uploadId, formerUploadIds } = KvoNetworkJsonSchema.fields;
const decodeCopy = Schema.decodeUnknownOption(
  Schema.Struct({ kvo_network: Schema.Struct({ uploadId, formerUploadIds }) }),
);

/** A newer copy in the cloud may be the one that this phone has sent, although the answer was lost. */
export const recogniseUpload =
  (networks: LinvoMeshCloudNetworks) =>
  ({ cloudNetworkId, localNetwork, changedRemotely }: CloudNetwork) =>
    Effect.gen(function* () {
      const upload = localNetwork?.upload;
      if (!upload || !changedRemotely) return;
      const stored = yield* networks.getNetwork(cloudNetworkId);
      const copy = Option.getOrUndefined(decodeCopy(yield* parseDocument(stored.network)));
      // Copies of former versions have no id.
      const [latest, ...formers] = copy ? uploadIdsOf(copy) : [];
      const { cloudInfo } = localNetwork;
      if (localNetwork.upload?.id !== upload.id) return;
      if (latest === upload.id) localNetwork.endUpload(stored);
      // Another phone may have gone on with it.
      else localNetwork.endUpload(cloudInfo && formers.includes(upload.id) ? cloudInfo : undefined);
    });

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
