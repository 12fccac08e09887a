import { Effect, Schema } from 'effect';
import type { CloudHttp } from './CloudHttp';

/** Each is a form in several steps that the service follows under an id. */
export type FlowKind = 'login' | 'registration' | 'recovery' | 'verification' | 'settings';

interface FlowOptions {
  /** Apps get a session token, browsers a cookie. */
  client?: 'app' | 'browser';
  /** Asks for the password although somebody is logged in. */
  refresh?: boolean;
}

const SHORT = 15_000;
/** For steps that take the service longer. */
export const LONG = 30_000;

const decodeFlow = Schema.decodeUnknownEffect(Schema.Struct({ id: Schema.String }));

/** Who somebody is. The token of the session goes with every request. */
export class IdentityService {
  constructor(private readonly http: CloudHttp) {}

  createFlow(kind: FlowKind, { client = 'app', refresh = false }: FlowOptions = {}, timeout = SHORT) {
    const data = { client, refresh };
    return this.http
      .send({ method: 'post', url: this.flows(kind), data, timeout })
      .pipe(Effect.flatMap(decodeFlow));
  }

  getFlow(kind: FlowKind, id: string) {
    return this.http.send({ url: this.flow(kind, id), timeout: SHORT }).pipe(Effect.flatMap(decodeFlow));
  }

  /** `refusal` tells what it means when the service doesn't accept the form. */
  submitFlow<Refusal = never>(
    kind: FlowKind,
    id: string,
    form: object,
    { refusal, timeout = SHORT }: { refusal?: (body: unknown) => Refusal; timeout?: number } = {},
  ) {
    return this.http.send({ method: 'post', url: this.flow(kind, id), data: form, timeout }, refusal);
  }

  getSession() {
    return this.http.send({ url: `${this.url}/session`, timeout: SHORT });
  }

  endSession(session_token: string) {
    const data = { session_token };
    return this.http.send({ method: 'delete', url: `${this.url}/session`, data, timeout: SHORT });
  }

  private get url(): string {
    return `${this.http.baseUrl}/auth-backend`;
  }

  private flows(kind: FlowKind): string {
    return `${this.url}/self-service/${kind}/flows`;
  }

  private flow(kind: FlowKind, id: string): string {
    return `${this.flows(kind)}/${encodeURIComponent(id)}`;
  }
}
