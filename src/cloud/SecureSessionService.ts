import { Effect, Option } from 'effect';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { AsyncStorageService } from '@/core/services/AsyncStorageService';
import { MMKVService } from '@/core/services/MMKVService';
import { InOrder } from '@/platform/InOrder';
import { secureStorage } from '@/platform/secureStorage';

/** What the cloud hands out at a login. */
export interface CloudSession {
  session_token: string;
  /** The identity service's own record. */
  session: unknown;
}

const SESSION = 'session';
const TOKEN = 'session_token';

const logger = new Logger('store:sessions');

/**
 * Keeps somebody logged in when the app starts again. Nothing rejects: what can't be read isn't there, and what
 * can't be written is lost.
 */
export class SecureSessionService {
  /** Both values belong together, so nobody reads or writes one of them in between. */
  private readonly order = new InOrder();

  setSession(session: CloudSession): Promise<void> {
    logger.debug('saving session');
    return this.inTurn(() => write(session), undefined);
  }

  /** Keeps a newer record of the session, unless another one has taken its place. Answers whether it did. */
  renewSession(session: CloudSession): Promise<boolean> {
    return this.inTurn(async () => {
      if ((await secureStorage.get(TOKEN)) !== session.session_token) return false;
      await write(session);
      return true;
    }, false);
  }

  getSession(): Promise<CloudSession | undefined> {
    logger.debug('getting session');
    return this.inTurn(async () => {
      const token = await readOrMove(TOKEN);
      const session = await readOrMove(SESSION);
      return token && session ? { session_token: token, session: JSON.parse(session) } : undefined;
    }, undefined);
  }

  getToken(): Promise<string | undefined> {
    return this.inTurn(async () => (await secureStorage.get(TOKEN)) ?? undefined, undefined);
  }

  clearSession(): Promise<void> {
    logger.debug('clearing session');
    return this.inTurn(async () => {
      await secureStorage.delete(SESSION);
      await secureStorage.delete(TOKEN);
    }, undefined);
  }

  private inTurn<Value>(work: () => Promise<Value>, otherwise: Value): Promise<Value> {
    return this.order.run(SESSION, work).catch(() => otherwise);
  }
}

async function write({ session, session_token }: CloudSession): Promise<void> {
  const text = JSON.stringify(session);
  await secureStorage.set(SESSION, text);
  await secureStorage.set(TOKEN, session_token);
}

/** Former versions of the app kept sessions among its settings, and before that in the legacy storage. */
const readOrMove = async (key: string): Promise<string | null> =>
  (await secureStorage.get(key)) ??
  runPromiseSafe(
    Effect.gen(function* () {
      const settings = yield* MMKVService;
      const legacy = yield* AsyncStorageService;
      return yield* moveFrom(settings, key).pipe(Effect.catchTag('MKKVError', () => moveFrom(legacy, key)));
    }),
  );
/** Both storages of former versions. */
interface FormerStorage<Failure> {
  getString(key: string): Effect.Effect<Option.Option<string>, Failure>;
  delete(key: string): Effect.Effect<void, Failure>;
}

const moveFrom = <Failure>(storage: FormerStorage<Failure>, key: string) =>
  Effect.gen(function* () {
    const text = Option.getOrNull(yield* storage.getString(key));
    if (text === null) return null;
    yield* Effect.promise(() => secureStorage.set(key, text));
    yield* storage.delete(key);
    return text;
  });

export const sessionService = new SecureSessionService();
