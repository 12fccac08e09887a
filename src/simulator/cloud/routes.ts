import type { Account } from './CloudRecords';
import type { CloudRequest, CloudResponse } from './CloudRequest';

export interface Call {
  /** What stands in the place of the route's `:names`. */
  params: Readonly<Record<string, string>>;
  query: URLSearchParams;
  /** JSON is read already; forms are as they were sent. */
  body: unknown;
  /** The session token that came with the request. */
  token: string;
  hasCookies: boolean;
}

/** By method and path, such as "GET /networks/:id". */
export type Routes<More = object> = Readonly<
  Record<string, (call: Call & More) => CloudResponse | Promise<CloudResponse>>
>;

/** Only for those who are logged in. */
export type AccountRoutes = Routes<{ account: Account }>;

function paramsOf(route: string, request: string): Record<string, string> | undefined {
  const names = route.split('/');
  const parts = request.split('/');
  if (names.length !== parts.length) return undefined;
  const params: Record<string, string> = {};
  for (const [index, name] of names.entries()) {
    const part = parts[index] ?? '';
    if (name.startsWith(':')) params[name.slice(1)] = decodeURIComponent(part);
    else if (name !== part) return undefined;
  }
  return params;
}

function read(body: unknown): unknown {
  if (typeof body !== 'string') return body;
  try {
    return JSON.parse(body);
  } catch {
    return undefined;
  }
}

/** Finds who answers a path, and what they get to know. */
export function findRoute<More>(
  routes: Routes<More>,
  { method, url, headers, body }: CloudRequest,
  path: string,
) {
  for (const [route, answer] of Object.entries(routes)) {
    const params = paramsOf(route, `${method} ${path}`);
    if (!params) continue;
    const [, bearer = ''] = /^Bearer (.+)$/.exec(headers.authorization ?? '') ?? [];
    const call: Call = {
      params,
      query: url.searchParams,
      body: read(body),
      token: headers['x-session-token'] ?? bearer,
      hasCookies: headers.cookie !== undefined,
    };
    return { answer, call };
  }
  return undefined;
}
