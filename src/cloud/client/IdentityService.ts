import type { AxiosRequestConfig } from 'axios';
import { Effect, Schema } from 'effect';
import type { CloudHttp } from './CloudHttp';

/** Each is a form in several steps that the service follows under an id. */
export type FlowKind = 'login' | 'registration' | 'recovery' | 'verification' | 'settings';

interface FlowOptions {
  /** Apps get a session token, browsers a cookie. */
  client?: 'api' | 'browser';
  /** Asks for the password although somebody is logged in. */
  refresh?: boolean;
}

const SHORT = 15_000;
/** For steps that take the service longer. */
export const LONG = 30_000;

/** The service lets nobody register who is logged in, perhaps with an account that was just left for another one. */
const headersFor = (kind: FlowKind) => (kind === 'registration' ? { Authorization: false } : undefined);

const decodeFlow = Schema.decodeUnknownEffect(Schema.Struct({ id: Schema.String }));

/** Who somebody is, by the self-service API of Ory Kratos. The token of the session goes along, but for registrations. */
export class IdentityService {
  constructor(private readonly http: CloudHttp) {}

  createFlow(kind: FlowKind, { client = 'api', refresh }: FlowOptions = {}, timeout = SHORT) {
    const url = `/self-service/${kind}/${client}`;
    return this.send({ url, headers: headersFor(kind), params: { refresh }, timeout }).pipe(
      Effect.flatMap(decodeFlow),
    );
  }

  getFlow(kind: FlowKind, id: string) {
    const request = { url: `/self-service/${kind}/flows`, params: { id } };
    return this.send(request).pipe(Effect.flatMap(decodeFlow));
  }

  /** `refusal` tells what it means when the service doesn't accept the form. */
  submitFlow<Refusal = never>(
    kind: FlowKind,
    flow: string,
    form: object,
    { refusal, timeout }: { refusal?: (body: unknown) => Refusal; timeout?: number } = {},
  ) {
    const request = { url: `/self-service/${kind}`, headers: headersFor(kind), params: { flow } };
    return this.send({ ...request, method: 'post', data: form, timeout }, refusal);
  }

  getSession() {
    return this.send({ url: '/sessions/whoami' });
  }

  endSession(session_token: string) {
    return this.send({ method: 'delete', url: '/self-service/logout/api', data: { session_token } });
  }

  private send<Refusal = never>(
    { url, timeout = SHORT, ...request }: AxiosRequestConfig,
    refusal?: (body: unknown) => Refusal,
  ) {
    return this.http.send(
      {
        ...request,
        url: `${this.http.baseUrl}/auth-backend${url}`,
        timeout,
        // Phones would add what the service has set before, and it refuses forms of apps that come with a cookie.
        withCredentials: false,
      },
      refusal,
    );
  }
}
