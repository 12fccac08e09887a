import { Effect, Option, Schema } from 'effect';
import sortBy from 'lodash/sortBy';
import { KvoNetworkJsonSchema, uploadIdsOf } from '@/mesh/formats/networkDocument';
import type { CloudInfo } from '@/mesh/formats/networkList';
import { checkVersionSupport } from '@/mesh/migration/checkVersionSupport';
import type { NetworkImports } from '@/network/files/NetworkImports';
import type { NetworkOverviewModel } from '@/network/networks/NetworkOverviewModel';
import { attempt } from './attempt';
import type { CloudNetwork } from './CloudNetwork';
import type { LinvoMeshCloudNetworks } from './client/LinvoMeshCloudNetworks';
import { parseDocument } from './receiveNetwork';

/** Whoever waits for longer can as well be asked which version is the better one. */
const LONGEST_WAIT = 8000;

/** Over a slow line, none of many would come in time. */
const READ_TOGETHER = 3;

const { uploadId, formerUploadIds } = KvoNetworkJsonSchema.fields;
const decodeCopy = Schema.decodeUnknownOption(
  Schema.Struct({ kvo_network: Schema.Struct({ uploadId, formerUploadIds }) }),
);

/**
 * What passes for changed by another phone may be what this one has sent, although the answer was lost, or just what it
 * has, or have gone into that. Never fails. Copies that don't come in time are asked for again with the next list, after
 * those that never had their turn.
 */
export const recogniseCopies = (
  entries: readonly CloudNetwork[],
  networks: LinvoMeshCloudNetworks,
  imports: NetworkImports,
) =>
  Effect.forEach(
    sortBy(entries, ({ timesRead }) => timesRead),
    (entry) => Effect.ignore(recogniseCopy(entry, networks, imports)),
    { concurrency: READ_TOGETHER, discard: true },
  ).pipe(Effect.timeout(LONGEST_WAIT), Effect.ignore);

const recogniseCopy = (entry: CloudNetwork, networks: LinvoMeshCloudNetworks, imports: NetworkImports) =>
  Effect.gen(function* () {
    const upload = entry.localNetwork?.upload;
    entry.timesRead += 1;
    const { network, ...stored } = yield* networks.getNetwork(entry.cloudNetworkId);
    const document = yield* parseDocument(network);
    // Much may have happened while it was on its way.
    const { localNetwork } = entry;
    if (!localNetwork) return;
    if (upload && localNetwork.upload?.id === upload.id) endUpload(localNetwork, upload.id, document, stored);
    if (entry.cloudState !== 'updated-both') return;
    const noted = localNetwork.cloudInfo;
    entry.noteComparison(stored.updateDate);
    yield* checkVersionSupport(document);
    const comparison = yield* attempt(() => imports.compareWithCopy(document));
    if (localNetwork.id !== comparison?.id || localNetwork.cloudInfo !== noted) return;
    const { isSame, isIncluded, uploadIds } = comparison;
    if (!isSame && !isIncluded) return;
    const { id, updateDate } = stored;
    const ids = localNetwork.uploadIdsWith(uploadIds);
    localNetwork.setCloudInfo({ id, updateDate, updatedLocally: !isSame, uploadIds: ids });
  });

function endUpload(
  localNetwork: NetworkOverviewModel,
  sentId: string,
  document: unknown,
  stored: Pick<CloudInfo, 'id' | 'updateDate'>,
): void {
  const copy = Option.getOrUndefined(decodeCopy(document));
  // Copies of former versions have no id.
  const [latest, ...formers] = copy ? uploadIdsOf(copy) : [];
  if (latest === sentId) localNetwork.endUpload(stored);
  // Another phone may have gone on with it.
  else localNetwork.endUpload((formers.includes(sentId) && localNetwork.cloudInfo) || undefined);
}
