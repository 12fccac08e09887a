import { Effect } from 'effect';
import get from 'lodash/get';
import { LINVO_DB_VERSION } from '../formats/networkDocument';

/** Fails with the version of a document that only a newer app can read. Documents of the former app have none. */
export function checkVersionSupport(document: unknown): Effect.Effect<void, number> {
  const version: unknown = get(document, 'kvo_network.version');
  return Number(version) > LINVO_DB_VERSION ? Effect.fail(Number(version)) : Effect.void;
}
