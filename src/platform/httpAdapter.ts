import type { AxiosAdapter } from 'axios';

/** Carries the app's requests. Phones leave that to the HTTP client itself. */
export const httpAdapter: AxiosAdapter | undefined = undefined;
