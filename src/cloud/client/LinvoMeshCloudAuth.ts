import { Effect, Option, Schema } from 'effect';
import type { CloudSession, SecureSessionService } from '../SecureSessionService';
import type { CloudHttp } from './CloudHttp';
import {
  CloudLoginError,
  CloudRegistrationError,
  CloudSessionError,
  CloudVerificationError,
  hasSessionEnded,
  isForbidden,
  isGone,
  isUnanswered,
  isUnknownSession,
  CloudRegistrationFormErrorReason as Reason,
} from './errors';
import { IdentityService, LONG } from './IdentityService';
import { maybe } from './records';
import { registrationRefusal } from './registrationRefusal';

export interface Credentials {
  email: string;
  password: string;
}

export type UserInfo = { loggedIn: false } | { loggedIn: true; email: string; accountVerified: boolean };

const LOGGED_OUT: UserInfo = { loggedIn: false };

const decodeSession = Schema.decodeUnknownOption(
  Schema.Struct({ session: Schema.ObjectKeyword, session_token: Schema.NonEmptyString }),
);
const decodeAccount = Schema.decodeUnknownEffect(
  Schema.Struct({
    identity: Schema.Struct({
      traits: Schema.Struct({ email: Schema.String }),
      verifiable_addresses: maybe(
        Schema.Array(Schema.Struct({ value: Schema.String, verified: Schema.Boolean })),
      ),
    }),
  }),
);
const userOf = (session: unknown) =>
  Effect.map(decodeAccount(session), ({ identity: { traits, verifiable_addresses } }): UserInfo => {
    // The service keeps the address as it was typed, but verifies it in small letters.
    const address = traits.email.toLowerCase();
    const isVerified = (verifiable_addresses ?? []).some(
      ({ value, verified }) => value.toLowerCase() === address && verified,
    );
    return { loggedIn: true, email: traits.email, accountVerified: isVerified };
  });
const decodeVerification = Schema.decodeUnknownEffect(Schema.Struct({ state: Schema.String }));

const decodeNextSteps = Schema.decodeUnknownOption(
  Schema.Struct({ continue_with: Schema.Array(Schema.Unknown) }),
);
const decodeVerificationStep = Schema.decodeUnknownOption(
  Schema.Struct({
    action: Schema.Literal('show_verification_ui'),
    flow: Schema.Struct({ id: Schema.String }),
  }),
);

function verificationFlowIn(answer: unknown): string | undefined {
  const steps = Option.getOrUndefined(decodeNextSteps(answer))?.continue_with ?? [];
  return steps.flatMap((step) => Option.toArray(decodeVerificationStep(step)))[0]?.flow.id;
}

/** Accounts and who is logged in. Forgotten passwords are the matter of a page of the cloud. */
export class LinvoMeshCloudAuth {
  private readonly identity: IdentityService;

  constructor(
    private readonly http: CloudHttp,
    private readonly sessions: SecureSessionService,
  ) {
    this.identity = new IdentityService(http);
  }

  getSession(): Effect.Effect<CloudSession, CloudSessionError> {
    return Effect.promise(() => this.sessions.getSession()).pipe(
      Effect.filterOrFail(
        (session) => session !== undefined,
        () => new CloudSessionError({ reason: 'Could not get session' }),
      ),
    );
  }

  /** Never fails, and gives nothing when the cloud can't be asked. The session stays for later. */
  getUserInfo(): Effect.Effect<UserInfo | undefined> {
    return Effect.gen({ self: this }, function* () {
      const { session_token } = yield* this.getSession();
      const info = yield* this.lookUp(session_token).pipe(
        Effect.catch((failure) => Effect.succeed(hasSessionEnded(failure) ? LOGGED_OUT : undefined)),
      );
      // Somebody has logged in or out meanwhile: the answer is about a session that is none any more.
      const isCurrent = (yield* this.getSession()).session_token === session_token;
      return isCurrent ? info : yield* this.getUserInfo();
    }).pipe(Effect.catch(() => Effect.succeed(LOGGED_OUT)));
  }

  /** Who was logged in when the cloud was last asked, as far as the phone knows. */
  getLastUser(): Effect.Effect<UserInfo | undefined> {
    return this.getSession().pipe(
      Effect.flatMap(({ session }) => userOf(session)),
      Effect.orElseSucceed(() => undefined),
    );
  }

  login({ email, password }: Credentials) {
    return Effect.gen({ self: this }, function* () {
      const { id } = yield* this.identity.createFlow('login', { refresh: true }, LONG);
      const form = { method: 'password', password, identifier: email };
      const answer = yield* this.identity.submitFlow('login', id, form, {
        refusal: () => new CloudLoginError(),
      });
      return yield* this.keepSession(answer, email, 'After login no session was returned');
    });
  }

  register({ email, password }: Credentials) {
    return Effect.gen({ self: this }, function* () {
      const { id } = yield* this.identity.createFlow('registration');
      const form = { method: 'password', password, traits: { email } };
      const options = { refusal: registrationRefusal, timeout: LONG };
      const registration = this.identity
        .submitFlow('registration', id, form, options)
        .pipe(
          Effect.flatMap((answer) => this.keepSession(answer, email, 'No session returned when registering')),
        );
      return yield* this.unlessItOpens({ email, password }, registration);
    });
  }

  /** Gives the id under which the mailed code counts. */
  requestRecovery({ email }: { email: string }) {
    return Effect.gen({ self: this }, function* () {
      const { id } = yield* this.identity.createFlow('recovery', { client: 'browser' });
      yield* this.identity.submitFlow('recovery', id, { method: 'code', email });
      return id;
    });
  }

  recovery({ flow, code }: { flow: string; code: string }) {
    return Effect.gen({ self: this }, function* () {
      const { id } = yield* this.identity.getFlow('recovery', flow);
      yield* this.identity.submitFlow('recovery', id, { method: 'code', code });
    });
  }

  /** The session stays unless the cloud has ended it, now or before. */
  logout() {
    return Effect.gen({ self: this }, function* () {
      const { session_token } = yield* this.getSession();
      yield* this.identity.endSession(session_token).pipe(
        Effect.catchIf(isUnknownSession, () => Effect.void),
        // Had the first attempt got through, the second one hears that there is no such session.
        Effect.retry({ times: 1, while: isUnanswered }),
      );
      yield* this.clearSession();
    });
  }

  deleteAccount() {
    const deletion = this.http.send({ method: 'delete', url: '/auth/account' });
    return deletion.pipe(
      // An account that is gone has no session any more.
      Effect.catchIf(isUnanswered, () => Effect.catchIf(deletion, hasSessionEnded, () => Effect.void)),
      Effect.andThen(this.ownVerificationFlow()),
      Effect.flatMap((flow) => this.clearVerificationFlow(flow)),
      Effect.andThen(this.clearSession()),
    );
  }

  /** Without a flow, the code is one that was typed and not one of a link. */
  verification(code: string, flowId?: string) {
    return Effect.gen({ self: this }, function* () {
      yield* this.getSession();
      const known = flowId ?? (yield* this.ownVerificationFlow());
      const { id } = yield* known === undefined
        ? this.identity.createFlow('verification')
        : this.identity.getFlow('verification', known).pipe(
            // It was opened in a browser, which alone may see it. Its code counts from everywhere.
            Effect.catchIf(isForbidden, () => Effect.succeed({ id: known })),
          );
      const answer = yield* this.identity.submitFlow('verification', id, { method: 'code', flow: id, code });
      const { state } = yield* decodeVerification(answer);
      if (state !== 'passed_challenge') yield* new CloudVerificationError();
      yield* this.clearVerificationFlow(known);
    }).pipe(
      // The form has expired, or somebody has passed it already.
      Effect.catchIf(isGone, () => Effect.fail(new CloudVerificationError())),
    );
  }

  updatePassword({ old, newPassword }: { old: Credentials; newPassword: string }) {
    const update = Effect.gen({ self: this }, function* () {
      yield* this.login(old);
      const { id } = yield* this.identity.createFlow('settings');
      const form = { method: 'password', password: newPassword };
      yield* this.identity.submitFlow('settings', id, form, { refusal: registrationRefusal, timeout: LONG });
    });
    return this.unlessItOpens({ email: old.email, password: newPassword }, update);
  }

  /**
   * A password may be that of the account although the answer that says so was lost, now or at an earlier attempt: then
   * it opens the account.
   */
  private unlessItOpens<Value, Failure, Needs>(
    credentials: Credentials,
    program: Effect.Effect<Value, Failure, Needs>,
  ) {
    return Effect.catchIf(
      program,
      (failure) =>
        !(failure instanceof CloudRegistrationError) || failure.reasons.includes(Reason.ALREADY_REGISTERED),
      (failure) => Effect.mapError(this.login(credentials), () => failure),
    );
  }

  private clearSession(): Effect.Effect<void> {
    return Effect.promise(() => this.sessions.clearSession());
  }

  /** The form in which the code counts that was mailed to whoever is logged in, if it was opened on this phone. */
  private ownVerificationFlow(): Effect.Effect<string | undefined> {
    return Effect.flatMap(this.getLastUser(), (user) =>
      Effect.promise(async () =>
        user?.loggedIn ? this.sessions.getVerificationFlow(user.email) : undefined,
      ),
    );
  }

  private clearVerificationFlow(flow: string | undefined): Effect.Effect<void> {
    return Effect.promise(async () => (flow ? this.sessions.clearVerificationFlow(flow) : undefined));
  }

  /** Gives what the answer says of the account. */
  private keepSession(answer: unknown, email: string, otherwise: CloudSessionError['reason']) {
    const flow = verificationFlowIn(answer);
    const keepFlow = Effect.promise(async () => flow && this.sessions.setVerificationFlow(email, flow));
    const keepSession = Option.match(decodeSession(answer), {
      onSome: (session) =>
        Effect.promise(() => this.sessions.setSession(session)).pipe(
          Effect.andThen(userOf(session.session)),
          Effect.orElseSucceed((): UserInfo => ({ loggedIn: true, email, accountVerified: false })),
        ),
      onNone: () => Effect.fail(new CloudSessionError({ reason: otherwise })),
    });
    return Effect.andThen(keepFlow, keepSession);
  }

  private lookUp(session_token: string) {
    return Effect.gen({ self: this }, function* () {
      const session = yield* this.identity.getSession();
      const user = yield* userOf(session);
      yield* Effect.promise(() => this.sessions.renewSession({ session_token, session }));
      return user;
    });
  }
}
