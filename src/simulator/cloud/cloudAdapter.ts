/*
 * Turns a request of axios into a CloudRequest, hands it to the simulated cloud and turns the
 * answer back into what axios expects. No answer becomes a network error, and a status that the
 * config does not accept becomes a rejection that carries the response. Cookies are shared by the
 * requests of one adapter.
 */
import axios, {
  type AxiosAdapter,
  AxiosError,
  AxiosHeaders,
  type AxiosResponse,
  CanceledError,
  type InternalAxiosRequestConfig,
} from 'axios';
import type { CloudRequest, CloudResponse } from './CloudRequest';
import type { SimulatedCloud } from './SimulatedCloud';

/** Lets the HTTP client of the app reach the simulated cloud. */
export function cloudAdapter(cloud: SimulatedCloud): AxiosAdapter {
  /** By the site that has set them. */
  const cookies = new Map<string, string>();
  return async (config) => {
    const headers = Object.entries(config.headers.toJSON()).map(([name, value]) => [
      name.toLowerCase(),
      String(value),
    ]);
    const url = new URL(axios.getUri(config));
    // Phones keep and send them unless they are told not to.
    const { withCredentials: handlesCookies = true } = config;
    const known = handlesCookies ? cookies.get(url.origin) : undefined;
    const answer = await exchange(cloud, config, {
      method: (config.method ?? 'get').toUpperCase(),
      url,
      headers: { ...Object.fromEntries(headers), ...(known && { cookie: known }) },
      body: config.data,
    });
    if (!answer) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    const { status, body, cookie } = answer;
    // Happens before the status is judged, so the cookie of a refused call is kept too. A site has
    // one cookie here, and a later one replaces it.
    if (handlesCookies && cookie) cookies.set(url.origin, cookie);
    const response: AxiosResponse = {
      status,
      statusText: '',
      data: body,
      headers: new AxiosHeaders(),
      config,
    };
    // Without a validateStatus any status counts as success.
    if (config.validateStatus?.(status) ?? true) return response;
    const code = status < 500 ? AxiosError.ERR_BAD_REQUEST : AxiosError.ERR_BAD_RESPONSE;
    throw new AxiosError(`Request failed with status code ${status}`, code, config, undefined, response);
  };
}

/** Ends early when the client's time is up, or when nobody waits for the answer any more. */
function exchange(
  cloud: SimulatedCloud,
  config: InternalAxiosRequestConfig,
  request: CloudRequest,
): Promise<CloudResponse | undefined> {
  const { timeout, signal, onUploadProgress } = config;
  return new Promise((resolve, reject) => {
    // The promise settles once, so an answer after this is dropped. The cloud still finishes the
    // call, and what it has changed stays changed.
    const timeUp = () => reject(new AxiosError('timeout exceeded', AxiosError.ECONNABORTED, config));
    // A timeout of 0, the default of axios, means no limit.
    const timer = timeout ? setTimeout(timeUp, timeout) : undefined;
    signal?.addEventListener?.('abort', () => reject(new CanceledError(undefined, config)));
    onUploadProgress?.({ loaded: 1, total: 1, bytes: 1, lengthComputable: true });
    cloud
      .handle(request)
      .then(resolve, reject)
      .finally(() => clearTimeout(timer));
  });
}
