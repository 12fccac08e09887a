import { Effect } from 'effect';
import { Logger } from '@/core/logger/Logger';
import type { linkingService } from '@/core/services/LinkingService';
import { MMKVService } from '@/core/services/MMKVService';
import { randomBytes } from '@/platform/random';
import { attempt } from './attempt';
import type { LinvoMeshCloudAccountLinking } from './client/LinvoMeshCloudAccountLinking';

/** Tells links that answer this app from those that somebody else has made. */
const DB_LINKING_STATE = 'appToAppLinkingState';

const CHARACTERS = '0123456789abcdefghijklmnopqrstuvwxyz';
/** Bytes from here on would make some characters likelier than others. */
const UNEVEN = 256 - (256 % CHARACTERS.length);

const logger = new Logger('store:cloud');

/** Opens the voice assistant, whose user confirms there. The way back is a link. */
export const openAlexa = (
  client: LinvoMeshCloudAccountLinking,
  links: Pick<typeof linkingService, 'canOpenURL' | 'openURL'>,
) =>
  Effect.gen(function* () {
    const state = Array.from({ length: 5 }, randomPiece).join();
    yield* MMKVService.use((store) => store.set(DB_LINKING_STATE, state));
    const { universalLink, fallbackLink } = yield* client.getAppToAppLinkingURLs(state);
    const canOpen = yield* attempt(() => links.canOpenURL(universalLink));
    // The query holds the state.
    logger.debug('can open: ', universalLink.split('?')[0], canOpen);
    yield* attempt(() => links.openURL(canOpen ? universalLink : fallbackLink));
  });

/** Whether a link that comes in answers the last one that this app opened. Fails when it has never opened any. */
export const isOwnLinking = (state: string | undefined) =>
  MMKVService.use((store) => store.getString(DB_LINKING_STATE)).pipe(
    Effect.flatMap((stored) => Effect.fromOption(stored)),
    Effect.map((stored) => stored === state),
  );

/** A link that somebody has found, or sent once more, links no other account. Never fails. */
export const forgetLinking = Effect.ignore(MMKVService.use((store) => store.delete(DB_LINKING_STATE)));

const randomPiece = (): string => Array.from({ length: 5 }, randomCharacter).join('');

function randomCharacter(): string {
  const [byte = UNEVEN] = randomBytes(1);
  return byte < UNEVEN ? CHARACTERS.charAt(byte % CHARACTERS.length) : randomCharacter();
}
