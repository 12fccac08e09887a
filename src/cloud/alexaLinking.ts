import { Effect } from 'effect';
import { Logger } from '@/core/logger/Logger';
import type { linkingService } from '@/core/services/LinkingService';
import { MMKVService } from '@/core/services/MMKVService';
import { randomBytes } from '@/platform/random';
import { attempt } from './attempt';
import type { LinvoMeshCloudAccountLinking } from './client/LinvoMeshCloudAccountLinking';

/** Tells links that answer this app from those that somebody else has made. */
const DB_LINKING_STATE = 'appToAppLinkingState';
/** The account that was to be linked: the cloud may end its session before the link comes. */
const DB_LINKING_ACCOUNT = 'appToAppLinkingAccount';

const CHARACTERS = '0123456789abcdefghijklmnopqrstuvwxyz';
/** Bytes from here on would make some characters likelier than others. */
const UNEVEN = 256 - (256 % CHARACTERS.length);

const logger = new Logger('store:cloud');

/** Opens the voice assistant, whose user confirms there. The way back is a link. */
export const openAlexa = (
  client: LinvoMeshCloudAccountLinking,
  links: Pick<typeof linkingService, 'canOpenURL' | 'openURL'>,
  email: string,
) =>
  Effect.gen(function* () {
    const state = Array.from({ length: 5 }, randomPiece).join();
    yield* MMKVService.use((store) => store.set(DB_LINKING_ACCOUNT, email));
    yield* MMKVService.use((store) => store.set(DB_LINKING_STATE, state));
    const { universalLink, fallbackLink } = yield* client.getAppToAppLinkingURLs(state);
    const canOpen = yield* attempt(() => links.canOpenURL(universalLink));
    // The query holds the state.
    logger.debug('can open: ', universalLink.split('?')[0], canOpen);
    yield* attempt(() => links.openURL(canOpen ? universalLink : fallbackLink));
  });

/**
 * Whether a link that comes in answers the last one that this app opened for the account. Fails when there is none.
 * Without an account, the cloud asks for the login first.
 */
export const isOwnLinking = (state: string | undefined, email: string) =>
  Effect.map(
    Effect.all([readStored(DB_LINKING_STATE), readStored(DB_LINKING_ACCOUNT)]),
    ([ownState, account]) => ownState === state && (!email || account === email),
  );

/** A link that somebody has found, or sent once more, links no other account. Never fails. */
export const forgetLinking = Effect.ignore(
  Effect.forEach([DB_LINKING_STATE, DB_LINKING_ACCOUNT], (key) =>
    MMKVService.use((store) => store.delete(key)),
  ),
);

const readStored = (key: string) =>
  Effect.flatMap(
    MMKVService.use((store) => store.getString(key)),
    Effect.fromOption,
  );

const randomPiece = (): string => Array.from({ length: 5 }, randomCharacter).join('');

function randomCharacter(): string {
  const [byte = UNEVEN] = randomBytes(1);
  return byte < UNEVEN ? CHARACTERS.charAt(byte % CHARACTERS.length) : randomCharacter();
}
