import { Effect } from 'effect';
import isEqual from 'lodash/isEqual';
import { isOfKind } from '@/devices/families/DeviceOfKind';
import type { NetworkImports } from '@/network/files/NetworkImports';
import type { Network } from '@/network/networks/Network';
import type { NetworkComparison } from '@/network/versions/compareNetworks';
import { attempt } from './attempt';
import { CloudDuplicateError, CloudImportError, CloudUnknownError } from './client/errors';
import type { GatewayData } from './client/records';

/** What becomes of a network that the phone has when the cloud's one comes down. */
export type KnownNetwork = 'replaced' | 'combined';

/** The error of a text that is no JSON would quote the text. */
export const parseDocument = (text: string) =>
  Effect.try({
    try: (): unknown => JSON.parse(text),
    catch: () => new CloudUnknownError({ err: new Error('The network is no JSON') }),
  });

/** A copy of a network may be older than the place that its gateway has beside it. */
export const connectGateway = ({ deviceStore }: Network, place: GatewayData) =>
  attempt(async () => {
    const { configuredGateways, unconfiguredGateways } = deviceStore;
    const [gateway, ...others] = unconfiguredGateways;
    const isSure = configuredGateways.length + others.length === 0;
    if (isSure && gateway && isOfKind(gateway, 'gateway')) await gateway.own.takePlace(place);
  });

/** Whether the phone's network may be replaced by now, at this price. */
export type MayReplace = (comparison: NetworkComparison) => boolean;

interface Receipt {
  /** What its owner wants, if that was asked. */
  ofKnown?: KnownNetwork;
  /** Whether nothing has changed on the phone that the cloud hasn't got. */
  isUnchanged?: boolean;
  mayReplace?: MayReplace;
}

/**
 * Stores a network of the cloud, and gives what the phone has read of it. The active network stays active. Nobody is
 * asked about a loss that can't happen.
 */
export const receiveNetwork = (
  imports: NetworkImports,
  document: unknown,
  { ofKnown, isUnchanged, mayReplace = () => true }: Receipt,
) =>
  Effect.gen(function* () {
    /** What the phone has noted is for pages that import files. */
    const takeStatus = () => {
      const { importStatus } = imports;
      imports.setImportStatus({ type: 'idle' });
      return importStatus;
    };
    const imported = yield* attempt(() => imports.importNetwork(document));
    imported?.dispose();
    if (imported) return imported.asKvoJson;

    let status = takeStatus();
    if (status.type === 'error' && status.reason === 'duplicate') {
      const { network, comparison, isSuccessor, isComplete } = status;
      // Its author knew all that the phone has: what it lacks was deleted.
      const losesNothing = (isSuccessor && isComplete) || isEqual(comparison, { missing: [], clashes: [] });
      const hasNoNews = isUnchanged || imports.isInStepWith(network);
      const isDecided = ofKnown !== undefined || (hasNoNews && losesNothing);
      if (!isDecided || !mayReplace(comparison)) return yield* new CloudDuplicateError({ comparison });
      const keepsRest = ofKnown === 'combined';
      const copy = { isSuccessor, losesNothing };
      yield* attempt(() => imports.replaceNetworkById(network.meshUUID, network, keepsRest, copy));
      status = takeStatus();
      if (status.type === 'success') return network;
    }
    const reason = status.type === 'error' && status.reason !== 'duplicate' ? status.reason : 'unknown';
    return yield* new CloudImportError({ reason });
  });
