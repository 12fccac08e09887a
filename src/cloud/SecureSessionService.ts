import { Effect, Option } from 'effect';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { AsyncStorageService } from '@/core/services/AsyncStorageService';
import { MMKVService, mmkvService } from '@/core/services/MMKVService';
import { NETWORK_LIST_KEY } from '@/mesh/formats/storageKeys';
import { InOrder } from '@/platform/InOrder';
import { type KeyValueStore, openKeyValueStore } from '@/platform/keyValueStore';
import { secureStorage } from '@/platform/secureStorage';

/** What the cloud hands out at a login. */
export interface CloudSession {
  session_token: string;
  /** The identity service's own record. */
  session: unknown;
}

const SESSION = 'session';
const TOKEN = 'session_token';
const VERIFICATION_FLOWS = 'verification_flows';
/** "new" until the secure storage is known to hold nothing of an earlier installation. */
const INSTALLATION = 'installation';

const logger = new Logger('store:sessions');

/**
 * Keeps somebody logged in when the app starts again. Nothing rejects: what can't be read isn't there, and what
 * can't be written is lost.
 */
export class SecureSessionService {
  /** Both values belong together, so nobody reads or writes one of them in between. */
  private readonly order = new InOrder();

  /**
   * iPhones keep the secure storage when the app is deleted: who installs it again, perhaps on a phone that isn't
   * theirs, isn't logged in. Called before the app stores anything.
   */
  forgetFormerInstallation(): Promise<void> {
    const settings = openKeyValueStore('kvo-app-db');
    const isNew = isNewInstallation(settings);
    return this.inTurn(async () => {
      if (!isNew) return;
      await clearAll();
      settings.set(INSTALLATION, 'known');
    }, undefined);
  }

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
    return this.inTurn(clear, undefined);
  }

  /** Also of those who have logged out. */
  clearAll(): Promise<void> {
    return this.inTurn(clearAll, undefined);
  }

  /**
   * The form that was opened for the address when somebody registered: a mailed code counts in no other one. People
   * leave the app to read the mail, and others may log in before they are back.
   */
  getVerificationFlow(email: string): Promise<string | undefined> {
    return this.inTurn(async () => (await readFlows())[email.toLowerCase()], undefined);
  }

  /** Takes the place of an earlier one, whose mail is older. */
  setVerificationFlow(email: string, flow: string): Promise<void> {
    return this.changeFlows((flows) => ({ ...flows, [email.toLowerCase()]: flow }));
  }

  clearVerificationFlow(flow: string): Promise<void> {
    return this.changeFlows((flows) =>
      Object.fromEntries(Object.entries(flows).filter(([, kept]) => kept !== flow)),
    );
  }

  private changeFlows(change: (flows: Flows) => Flows): Promise<void> {
    return this.inTurn(
      async () => secureStorage.set(VERIFICATION_FLOWS, JSON.stringify(change(await readFlows()))),
      undefined,
    );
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

async function clear(): Promise<void> {
  await secureStorage.delete(SESSION);
  await secureStorage.delete(TOKEN);
}

async function clearAll(): Promise<void> {
  await clear();
  await secureStorage.delete(VERIFICATION_FLOWS);
}

/** By addresses in small letters. */
type Flows = Readonly<Record<string, string>>;

const readFlows = async (): Promise<Flows> =>
  JSON.parse((await secureStorage.get(VERIFICATION_FLOWS)) ?? '{}');

/** Whoever comes from a version without the mark has a list of networks. */
function isNewInstallation(settings: KeyValueStore): boolean {
  try {
    const mark =
      settings.getString(INSTALLATION) ??
      (mmkvService.mmkv.getString(NETWORK_LIST_KEY) === undefined ? 'new' : 'known');
    settings.set(INSTALLATION, mark);
    return mark === 'new';
  } catch (error) {
    logger.error('the settings are unreadable', error);
    return false;
  }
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
