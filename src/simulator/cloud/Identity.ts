import { buildSettings } from '@/core/environment/buildSettings';
import { newId } from '@/simulator/newId';
import type { Account, CloudRecords, Mail } from './CloudRecords';
import type { CloudResponse } from './CloudRequest';
import { hidePassword, isPasswordOf, passwordFault } from './passwords';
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
const WRONG_CREDENTIALS = { ui: { messages: [{ id: 4000006 }], nodes: [] } };

const refuse = (id: number, reason?: string): CloudResponse => ({
  status: 400,
  body: { ui: { nodes: [{ messages: [{ id, context: reason ? { reason } : {} }] }] } },
});

const sixDigits = (): string =>
  String(crypto.getRandomValues(new Uint32Array(1))[0])
    .padStart(6, '0')
    .slice(-6);

/** Accounts, who is logged in, and the codes that the service mails. */
export class Identity {
  constructor(private readonly records: CloudRecords) {}

  readonly routes: Routes = {
    'POST /self-service/:kind/flows': ({ params: { kind = '' } }) => {
      if (!Object.hasOwn(this.forms, kind)) return { status: 404 };
      return { status: 200, body: { id: this.open(kind) } };
    },
    'GET /self-service/:kind/flows/:id': ({ params: { kind, id = '' } }) =>
      this.records.flows[id] === kind ? { status: 200, body: { id } } : { status: 404 },
    'POST /self-service/:kind/flows/:id': (call) => {
      const { kind = '', id = '' } = call.params;
      if (this.records.flows[id] !== kind) return { status: 404 };
      return this.forms[kind]?.((call.body ?? {}) as Form, call) ?? DAMAGED;
    },
    'GET /session': ({ token }) => {
      const account = this.records.accountOfSession(token);
      return account ? { status: 200, body: sessionOf(account) } : { status: 401 };
    },
    'DELETE /session': ({ body }) => {
      const { session_token: token = '' } = (body ?? {}) as { session_token?: string };
      if (!this.records.accountOfSession(token)) return { status: 401 };
      delete this.records.sessions[token];
      return { status: 204 };
    },
  };

  private readonly forms: Readonly<Record<string, (form: Form, call: Call) => CloudResponse>> = {
    login: ({ method, identifier, password }) => {
      if (method !== 'password' || !identifier || password === undefined) return DAMAGED;
      const account = this.records.accountOf(identifier);
      if (!account || !isPasswordOf(account, password)) return { status: 400, body: WRONG_CREDENTIALS };
      return this.logIn(account);
    },
    registration: ({ method, password, traits }) => {
      const email = traits?.email?.trim().toLowerCase();
      if (method !== 'password' || email === undefined || password === undefined) return DAMAGED;
      if (!EMAIL.test(email)) return refuse(4000001);
      if (this.records.accountOf(email)) return refuse(4000007);
      const fault = passwordFault(password, email);
      if (fault) return refuse(4000005, fault);
      const account: Account = {
        email,
        password: hidePassword(password),
        isVerified: false,
        networks: [],
        links: {},
      };
      this.records.accounts.push(account);
      this.mail(account, 'verification');
      return this.logIn(account);
    },
    verification: ({ method, code }) => {
      if (method !== 'code' || code === undefined) return DAMAGED;
      const account = this.redeem(code, 'verification');
      if (account) account.isVerified = true;
      return { status: 200, body: { state: account ? 'passed_challenge' : 'sent_email' } };
    },
    recovery: ({ method, email, code }, { params }) => {
      if (method !== 'code' || (email === undefined) === (code === undefined)) return DAMAGED;
      // Nobody learns here whether an address has an account.
      if (email !== undefined) this.startRecovery(email);
      else if (!this.ownerBy({ code: code ?? '' })) return { status: 400 };
      return { status: 200, body: params };
    },
    settings: ({ method, password }, { token }) => {
      const account = this.records.accountOfSession(token);
      if (!account) return { status: 401 };
      if (method !== 'password' || password === undefined) return DAMAGED;
      const fault = this.setPassword(account, password);
      return fault ? refuse(4000005, fault) : { status: 200 };
    },
  };

  /** Mails a code to the owner of the account, if there is one. */
  startRecovery(email: string): void {
    const account = this.records.accountOf(email);
    if (account) this.mail(account, 'recovery');
  }

  /** Whose password a mailed code may change, or a former password. */
  ownerBy(proof: { code: string } | { email: string; password: string }): Account | undefined {
    if ('code' in proof) return this.redeem(proof.code, 'recovery');
    const account = this.records.accountOf(proof.email);
    return account && isPasswordOf(account, proof.password) ? account : undefined;
  }

  /** Answers why the service refuses the password, if it does. */
  setPassword(account: Account, password: string): string | undefined {
    const fault = passwordFault(password, account.email);
    if (!fault) account.password = hidePassword(password);
    return fault;
  }

  private open(kind: string): string {
    const id = newId();
    this.records.flows[id] = kind;
    return id;
  }

  private logIn(account: Account): CloudResponse {
    const token = newId();
    this.records.sessions[token] = account.email;
    return { status: 200, body: { session: sessionOf(account), session_token: token } };
  }

  private mail({ email }: Account, kind: Mail['kind']): void {
    const code = sixDigits();
    const query = new URLSearchParams({ flow: this.open(kind), code });
    const link = `${buildSettings.cloudUrl}/auth-backend/self-service/${kind}?${query}`;
    this.records.mails = [...this.records.mails, { to: email, kind, code, link, isUsed: false }];
  }

  private redeem(code: string, kind: Mail['kind']): Account | undefined {
    const mail = this.records.mails.find((sent) => sent.kind === kind && sent.code === code && !sent.isUsed);
    if (!mail) return undefined;
    this.records.mails = this.records.mails.map((sent) => (sent === mail ? { ...mail, isUsed: true } : sent));
    return this.records.accountOf(mail.to);
  }
}

const sessionOf = ({ email, isVerified }: Account) => ({
  identity: { traits: { email }, verifiable_addresses: [{ value: email, verified: isVerified }] },
});
