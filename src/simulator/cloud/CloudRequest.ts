export interface CloudRequest {
  method: string;
  url: URL;
  /** By name in lower case. */
  headers: Readonly<Record<string, string>>;
  body: unknown;
}

export interface CloudResponse {
  status: number;
  body?: unknown;
  /** One that the phone is to keep and to send along from now on. */
  cookie?: string;
}

/** Answers the requests that it knows. */
export type CloudService = (
  request: CloudRequest,
) => CloudResponse | undefined | Promise<CloudResponse | undefined>;
