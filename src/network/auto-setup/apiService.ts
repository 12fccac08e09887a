/*
 * Wraps the web service so that callers get a Result instead of an exception. `attempt` turns a
 * rejected request, an answer of the wrong shape or broken JSON into a failure, and an upload's
 * failure is further sorted by whether the setup was already filled.
 */
import { isAxiosError } from 'axios';
import { Result, Schema } from 'effect';
import { buildSettings } from '@/core/environment/buildSettings';
import { API } from './API';

export interface UploadError {
  kind: 'AlreadyExistsError' | 'NetworkError';
  error: unknown;
}

/** A setup can be filled only once. */
const LOCKED = 423;
/**
 * An error without a response is treated like this status, so being offline doesn't count as a
 * wrong code: 404 does, 503 doesn't.
 */
const SERVER_ERRORS = 500;

const decodeDownload = Schema.decodeUnknownSync(
  Schema.Struct({ linvo: Schema.String, count: Schema.optional(Schema.NullOr(Schema.Finite)) }),
);

const api = new API(buildSettings.autoSetup.token);

async function attempt<Value>(call: () => Promise<Value>): Promise<Result.Result<Value, unknown>> {
  try {
    // Without this await, a rejection would pass by the catch and reach the caller.
    return Result.succeed(await call());
  } catch (error) {
    return Result.fail(error);
  }
}

const networkError = (kind: UploadError['kind'], error: unknown): Result.Result<never, UploadError> =>
  Result.fail({ kind, error });

/** Never throws: a failure is the result's other side. */
export const apiService = {
  fetchNetwork: (link: string) =>
    attempt(async () => {
      // The network arrives as JSON text inside the answer, so it is parsed on its own; a missing
      // or null count becomes 0.
      const { linvo, count } = decodeDownload(await api.downloadNetwork(link));
      const network: unknown = JSON.parse(linvo);
      return { network, count: count ?? 0 };
    }),

  fetchTemplate: (link: string) => attempt(() => api.getTemplate(link)),

  fetchTemplateStatus: (link: string) =>
    attempt(async () => {
      const { name, uploaded } = (await api.getSetupStatus(link)) as { name: unknown; uploaded: unknown };
      return { name, uploaded };
    }),

  async uploadNetwork(link: string, file: Blob): Promise<Result.Result<null, UploadError>> {
    const uploaded = await attempt(() => api.uploadNetwork(link, file));
    if (Result.isSuccess(uploaded)) return Result.succeed(null);
    const error = uploaded.failure;
    const isTaken = isAxiosError(error) && error.response?.status === LOCKED;
    return networkError(isTaken ? 'AlreadyExistsError' : 'NetworkError', error);
  },

  /** Neither the internet is at fault, nor trouble that the service has of its own. */
  isWrongCode: (error: unknown): boolean =>
    !isAxiosError(error) || (error.response?.status ?? SERVER_ERRORS) < SERVER_ERRORS,

  isTemplateUrl: (text: string): boolean => api.isProvisionUrl(text),
};
