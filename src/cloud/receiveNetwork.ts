import { Effect } from 'effect';
import type { NetworkImports } from '@/network/networks/NetworkImports';
import { attempt } from './attempt';
import { CloudDuplicateError, CloudImportError } from './client/errors';

/** What becomes of a network that the phone has when the cloud's one comes down. */
export type KnownNetwork = 'replaced' | 'combined';

/** Stores a network of the cloud, and gives its id on the phone. The active network stays active. */
export const receiveNetwork = (imports: NetworkImports, document: unknown, ofKnown?: KnownNetwork) =>
  Effect.gen(function* () {
    /** What the phone has noted is for pages that import files. */
    const takeStatus = () => {
      const { importStatus } = imports;
      imports.setImportStatus({ type: 'idle' });
      return importStatus;
    };
    const imported = yield* attempt(() => imports.importNetwork(document));
    imported?.dispose();
    if (imported) return imported.id;

    let status = takeStatus();
    if (status.type === 'error' && status.reason === 'duplicate') {
      const { network, comparison } = status;
      if (!ofKnown) return yield* new CloudDuplicateError({ comparison });
      const id = network.meshUUID;
      yield* attempt(() => imports.replaceNetworkById(id, network, ofKnown === 'combined', false));
      status = takeStatus();
      if (status.type === 'success') return id;
    }
    const reason = status.type === 'error' && status.reason !== 'duplicate' ? status.reason : 'unknown';
    return yield* new CloudImportError({ reason });
  });
