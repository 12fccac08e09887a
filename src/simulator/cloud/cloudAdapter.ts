import axios, { type AxiosAdapter, AxiosError, AxiosHeaders, type AxiosResponse } from 'axios';
import type { SimulatedCloud } from './SimulatedCloud';

/** Lets the HTTP client of the app reach the simulated cloud. */
export const cloudAdapter =
  (cloud: SimulatedCloud): AxiosAdapter =>
  async (config) => {
    const headers = Object.entries(config.headers.toJSON()).map(([name, value]) => [
      name.toLowerCase(),
      String(value),
    ]);
    const answer = await cloud.handle({
      method: (config.method ?? 'get').toUpperCase(),
      url: new URL(axios.getUri(config)),
      headers: Object.fromEntries(headers),
      body: config.data,
    });
    if (!answer) throw new AxiosError('Network Error', AxiosError.ERR_NETWORK, config);
    const { status, body } = answer;
    const response: AxiosResponse = {
      status,
      statusText: '',
      data: body,
      headers: new AxiosHeaders(),
      config,
    };
    if (config.validateStatus?.(status) ?? true) return response;
    const code = status < 500 ? AxiosError.ERR_BAD_REQUEST : AxiosError.ERR_BAD_RESPONSE;
    throw new AxiosError(`Request failed with status code ${status}`, code, config, undefined, response);
  };
