import { Effect, Option } from 'effect';
import { MMKVService } from '@/core/services/MMKVService';
import { randomBytes } from '@/platform/random';
import { CloudNotFoundError } from './client/errors';

/** Tells links that answer this app from those that somebody else has made. */
const DB_LINKING_STATE = 'appToAppLinkingState';

const CHARACTERS = '0123456789abcdefghijklmnopqrstuvwxyz';
/** Bytes from here on would make some characters likelier than others. */
const UNEVEN = 256 - (256 % CHARACTERS.length);

function randomCharacter(): string {
  const [byte = UNEVEN] = randomBytes(1);
  return byte < UNEVEN ? CHARACTERS.charAt(byte % CHARACTERS.length) : randomCharacter();
}

const piece = (): string => Array.from({ length: 5 }, randomCharacter).join('');

/** Takes the place of an earlier one, which counts no longer. */
export const makeLinkingState = Effect.gen(function* () {
  const state = Array.from({ length: 5 }, piece).join();
  const store = yield* MMKVService;
  yield* store.set(DB_LINKING_STATE, state);
  return state;
});

export const readLinkingState = MMKVService.use((store) => store.getString(DB_LINKING_STATE)).pipe(
  Effect.flatMap(
    Option.match({ onSome: Effect.succeed, onNone: () => Effect.fail(new CloudNotFoundError()) }),
  ),
);
