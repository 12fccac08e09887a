import axios, { type AxiosInstance, type AxiosRequestConfig, isAxiosError } from 'axios';
import { Effect } from 'effect';
import { httpAdapter } from '@/platform/httpAdapter';
import type { SecureSessionService } from '../SecureSessionService';
import { CloudNetworkError, CloudUnknownError, isGone } from './errors';

const REFUSED = 400;
/** Android alone would wait for an answer for ever, and what runs once at a time would never run again. */
const ANSWER_TIME = 60_000;
/** For a network's whole document over a slow connection. */
export const FILE_TIME = 600_000;

/** The cloud sends none: it comes from somebody on the way, such as a Wi-Fi that wants a login first. */
const isWebPage = (body: unknown): boolean => typeof body === 'string' && /^\s*</.test(body);

/** The one HTTP client for everything that the cloud offers. */
export class CloudHttp {
  private client?: AxiosInstance;

  constructor(
    /** Without a slash at its end. */
    readonly baseUrl: string,
    private readonly sessions: Pick<SecureSessionService, 'getToken'>,
  ) {}

  /**
   * A request as a program that gives the body of the answer; to interrupt it ends the request. `refusal` tells what
   * status 400 means to this one.
   */
  send<Refusal = never>(request: AxiosRequestConfig, refusal?: (body: unknown) => Refusal) {
    const { method = 'get', url: path = '' } = request;
    const failure = (status?: number) =>
      new CloudNetworkError({ method: method.toUpperCase(), path, status });
    const answer = Effect.tryPromise({
      try: async (signal): Promise<unknown> => {
        this.client ??= this.open();
        return (await this.client.request({ ...request, signal })).data;
      },
      catch: (err) => {
        if (!isAxiosError(err)) return new CloudUnknownError({ err });
        const { response } = err;
        if (isWebPage(response?.data)) return failure();
        if (refusal && response?.status === REFUSED) return refusal(response.data);
        return failure(response?.status);
      },
    });
    return Effect.filterOrFail(
      answer,
      (body) => !isWebPage(body),
      () => failure(),
    );
  }

  /** Succeeds once it is gone, whoever has deleted it: the answer to an earlier attempt may have been lost. */
  remove(url: string) {
    return this.send({ method: 'delete', url }).pipe(
      Effect.catchIf(isGone, () => Effect.void),
      Effect.asVoid,
    );
  }

  private open(): AxiosInstance {
    const client = axios.create({
      baseURL: `${this.baseUrl}/api/core`,
      timeout: ANSWER_TIME,
      ...(httpAdapter && { adapter: httpAdapter }),
    });
    client.interceptors.request.use(async (request) => {
      const token = await this.sessions.getToken();
      if (token) {
        request.headers.set('Authorization', `Bearer ${token}`);
        request.withCredentials ??= true;
      }
      return request;
    });
    return client;
  }
}
