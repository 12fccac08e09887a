/*
 * Answers the calls of an identity service from the accounts, sessions, mails and open forms in
 * CloudRecords. A client first opens a form of some kind and gets its id, then posts to that kind
 * with the id as "flow", and the handler for the kind does the work. A login stores a token, by
 * which later calls find the account. A mailed code belongs to a form that is opened along with
 * the mail, and it is marked as used when it is redeemed. Nothing here saves the records:
 * LinvoCloud does so after a call.
 */
import { buildSettings } from '@/core/environment/buildSettings';
import { newId } from '@/simulator/newId';
import type { Account, CloudRecords, Mail } from './CloudRecords';
import type { CloudResponse } from './CloudRequest';
import { hidePassword, isPasswordOf, type PasswordFault, passwordFault } from './passwords';
import type { Call, Routes } from './routes';

interface Form {
  method?: string;
  identifier?: string;
  email?: string;
  code?: string;
  flow?: string;
  password?: string;
  traits?: { email?: string };
}

const EMAIL = /^[^\s@]+@[^\s@]+\.[^\s@]+$/;
const DAMAGED: CloudResponse = { status: 422 };
/** The form has been passed already. */
const PASSED: CloudResponse = { status: 410 };

const error = (status: number, id: string): CloudResponse => ({ status, body: { error: { id } } });
const LOGGED_IN = error(400, 'session_already_available');
/**
 * Puts the message at a field of the form, whereas WRONG_CREDENTIALS puts it at the form as a
 * whole, so a client has to look in both places.
 */
const refuse = (id: number): CloudResponse => ({
  status: 400,
  body: { ui: { nodes: [{ messages: [{ id, type: 'error' }] }] } },
});
const WRONG_CREDENTIALS: CloudResponse = {
  status: 400,
  body: { ui: { messages: [{ id: 4000006, type: 'error' }], nodes: [] } },
};

/**
 * Pads short numbers and keeps the end of long ones: 42 becomes 000042, and 4294967295 becomes
 * 967295.
 */
const sixDigits = (): string =>
  String(crypto.getRandomValues(new Uint32Array(1))[0])
    .padStart(6, '0')
    .slice(-6);

/** Accounts, who is logged in, and the codes that the service mails. */
export class Identity {
  constructor(private readonly records: CloudRecords) {}

  readonly routes: Routes = {
    'GET /self-service/:kind/api': (call) => this.open(call),
    'GET /self-service/:kind/browser': (call) => this.open(call),
    'GET /self-service/:kind/flows': ({ params: { kind }, query }) => {
      const id = query.get('id') ?? '';
      if (this.records.flows[id] !== kind) return { status: 404 };
      // Once a client keeps this cookie and sends it along, the POST route below refuses its
      // forms.
      return { status: 200, body: { id }, cookie: 'csrf_token=1' };
    },
    'POST /self-service/:kind': (call) => {
      const { kind = '' } = call.params;
      // The id must be that of a form of the same kind. An absent or unknown id has no kind, so it
      // gets 404 too.
      if (this.records.flows[call.query.get('flow') ?? ''] !== kind) return { status: 404 };
      // Only browsers send them, and apps have forms of their own.
      if (call.hasCookies) return error(400, 'security_csrf_violation');
      return this.forms[kind]?.((call.body ?? {}) as Form, call) ?? DAMAGED;
    },
    'GET /sessions/whoami': ({ token }) => {
      const account = this.records.accountOfSession(token);
      return account ? { status: 200, body: sessionOf(account) } : { status: 401 };
    },
    'DELETE /self-service/logout/api': ({ body }) => {
      const { session_token: token = '' } = (body ?? {}) as { session_token?: string };
      if (!this.records.accountOfSession(token)) return { status: 403 };
      delete this.records.sessions[token];
      return { status: 204 };
    },
  };

  private readonly forms: Readonly<Record<string, (form: Form, call: Call) => CloudResponse>> = {
    login: ({ method, identifier, password }) => {
      if (method !== 'password' || !identifier || password === undefined) return DAMAGED;
      const account = this.records.accountOf(identifier);
      // An unknown address and a wrong password get the same answer.
      if (!account || !isPasswordOf(account, password)) return WRONG_CREDENTIALS;
      return { status: 200, body: this.logIn(account) };
    },
    registration: ({ method, password, traits }, { token }) => {
      if (this.records.accountOfSession(token)) return LOGGED_IN;
      const email = traits?.email?.trim();
      if (method !== 'password' || email === undefined || password === undefined) return DAMAGED;
      // The first check that fails is answered alone: the form of the address, then whether it is
      // taken, then the password.
      if (!EMAIL.test(email)) return refuse(4000001);
      if (this.records.accountOf(email)) return refuse(4000007);
      const fault = passwordFault(password, email);
      if (fault) return refuse(fault.id);
      const account: Account = {
        email,
        password: hidePassword(password),
        isVerified: false,
        networks: [],
        links: {},
      };
      this.records.accounts.push(account);
      // Mailing opens the verification form, and its id goes back to the app, which has to post
      // the code to that form.
      const flow = { id: this.mail(account, 'verification'), verifiable_address: email };
      const continue_with = [{ action: 'show_verification_ui', flow }];
      return { status: 200, body: { ...this.logIn(account), continue_with } };
    },
    verification: ({ method, code }, { query }) => {
      if (method !== 'code' || code === undefined) return DAMAGED;
      // A form takes the code that was mailed for it, and no other.
      const mail = this.records.mails.find(({ flow }) => flow === query.get('flow'));
      if (mail?.isUsed) return PASSED;
      // A wrong code leaves the mail unused and still answers 200, with the state "sent_email", so
      // the same form can be tried again.
      const account = mail?.code === code ? this.redeem(mail) : undefined;
      if (account) account.isVerified = true;
      return { status: 200, body: { state: account ? 'passed_challenge' : 'sent_email' } };
    },
    recovery: ({ method, email, code }, { query }) => {
      // Takes either an address, to ask for a code, or a code, to use it. With both or neither the
      // two comparisons are equal, and the form is refused.
      if (method !== 'code' || (email === undefined) === (code === undefined)) return DAMAGED;
      // Nobody learns here whether an address has an account.
      if (email !== undefined) this.startRecovery(email);
      else if (!this.ownerBy({ code: code ?? '' })) return { status: 400 };
      return { status: 200, body: { id: query.get('flow') } };
    },
    settings: ({ method, password }, { token }) => {
      const account = this.records.accountOfSession(token);
      if (!account) return { status: 401 };
      if (method !== 'password' || password === undefined) return DAMAGED;
      const fault = this.setPassword(account, password);
      return fault ? refuse(fault.id) : { status: 200, body: { state: 'success' } };
    },
  };

  /** Mails a code to the owner of the account, if there is one. */
  startRecovery(email: string): void {
    const account = this.records.accountOf(email);
    if (account) this.mail(account, 'recovery');
  }

  /** Whose password a mailed code may change, or a former password. */
  ownerBy(proof: { code: string } | { email: string; password: string }): Account | undefined {
    if ('code' in proof) {
      const mail = this.records.mails.find(
        ({ kind, code, isUsed }) => kind === 'recovery' && code === proof.code && !isUsed,
      );
      // Finding the owner uses the code up, so a caller must keep the answer: asking again with
      // the same code gives undefined.
      return mail && this.redeem(mail);
    }
    const account = this.records.accountOf(proof.email);
    return account && isPasswordOf(account, proof.password) ? account : undefined;
  }

  /** Answers why the service refuses the password, if it does. */
  setPassword(account: Account, password: string): PasswordFault | undefined {
    const fault = passwordFault(password, account.email);
    // A refused password leaves the former one in force.
    if (!fault) account.password = hidePassword(password);
    return fault;
  }

  /**
   * Decides by kind who may open a form. Settings need a session; registration and a plain login
   * are refused to somebody who has one. A login with refresh=true, verification and recovery are
   * open to both.
   */
  private open({ params: { kind = '' }, query, token }: Call): CloudResponse {
    // Looks at own keys alone, so that an inherited name such as "toString" does not pass as a
    // kind.
    if (!Object.hasOwn(this.forms, kind)) return { status: 404 };
    const isLoggedIn = this.records.accountOfSession(token) !== undefined;
    if (kind === 'settings' && !isLoggedIn) return error(401, 'session_inactive');
    const isForStrangers = kind === 'registration' || (kind === 'login' && query.get('refresh') !== 'true');
    if (isForStrangers && isLoggedIn) return LOGGED_IN;
    return { status: 200, body: { id: this.addFlow(kind) } };
  }

  private addFlow(kind: string): string {
    const id = newId();
    this.records.flows[id] = kind;
    return id;
  }

  private logIn(account: Account) {
    const token = newId();
    // The session holds the address, not the account, so the account is looked up anew when the
    // token is used.
    this.records.sessions[token] = account.email;
    return { session: sessionOf(account), session_token: token };
  }

  /** Answers the form in which the code counts. */
  private mail({ email }: Account, kind: Mail['kind']): string {
    const code = sixDigits();
    const flow = this.addFlow(kind);
    const query = new URLSearchParams({ flow, code });
    const link = `${buildSettings.cloudUrl}/auth-backend/self-service/${kind}?${query}`;
    // Makes a new array instead of pushing, so a list that somebody has read earlier stays as it
    // was.
    this.records.mails = [...this.records.mails, { to: email, kind, code, flow, link, isUsed: false }];
    return flow;
  }

  /**
   * Puts a used copy in place of the mail, so the object that was passed in still says that it is
   * unused. Answers undefined when no account has the address any more.
   */
  private redeem(mail: Mail): Account | undefined {
    this.records.mails = this.records.mails.map((sent) => (sent === mail ? { ...mail, isUsed: true } : sent));
    return this.records.accountOf(mail.to);
  }
}

/** The service keeps what somebody has typed as it is, and the address that it verifies in small letters. */
const sessionOf = ({ email, isVerified }: Account) => ({
  identity: {
    traits: { email },
    verifiable_addresses: [{ value: email.toLowerCase(), verified: isVerified }],
  },
});
