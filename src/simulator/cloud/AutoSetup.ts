/*
 * Keeps setups in memory by id and answers calls on them. A new setup gets an id, which ends its
 * link. A call brings that id back as the last part of its path, and the method together with the
 * middle of the path picks the operation that runs on the setup.
 */
import { newId } from '@/simulator/newId';
import type { CloudRequest, CloudResponse, CloudService } from './CloudRequest';

interface Setup {
  name: string;
  /** The text of a network; nothing until somebody has filled the setup. */
  linvo: string | undefined;
  downloads: number;
}

type Operation = (setup: Setup, request: CloudRequest) => CloudResponse | Promise<CloudResponse>;

const operations: Record<string, Operation> = {
  'GET setup-count': (setup) => {
    if (setup.linvo === undefined) return { status: 404 };
    // The count is that of the downloads before this one: 0 for the first, 1 for the second.
    const count = setup.downloads;
    setup.downloads += 1;
    return { status: 200, body: { linvo: setup.linvo, count } };
  },
  'GET setup/info': ({ name, linvo }) => ({ status: 200, body: { name, uploaded: linvo !== undefined } }),
  'GET template/setup': ({ name }) => ({ status: 200, body: { name } }),
  'POST setup': async (setup, { body }) => {
    if (setup.linvo !== undefined) return { status: 423 };
    const file = body instanceof FormData ? body.get('file') : null;
    if (!(file instanceof Blob)) return { status: 400 };
    setup.linvo = await file.text();
    return { status: 201 };
  },
};

/** The service that keeps prepared networks, each behind a link that fits in a QR code. */
export class AutoSetup {
  private readonly setups = new Map<string, Setup>();

  constructor(private readonly url: string) {}

  /** Answers the link of a new setup. */
  prepare(linvo?: string, name = 'Home'): string {
    const id = newId();
    this.setups.set(id, { name, linvo, downloads: 0 });
    return `${this.url}/setup/${id}`;
  }

  readonly answer: CloudService = (request) => {
    const { method, url, headers } = request;
    // Undefined, unlike a 404, lets SimulatedCloud ask its next service.
    if (url.origin !== new URL(this.url).origin) return undefined;
    if (!headers.authorization?.startsWith('Bearer')) return { status: 401 };
    // The path /api/setup/info/ab12 gives the operation "setup/info" and the id "ab12". A path of
    // another form leaves both empty, which ends in 404 below.
    const [, operation = '', id = ''] = /^\/api\/(.+)\/([^/]+)$/.exec(url.pathname) ?? [];
    const setup = this.setups.get(id.toLowerCase());
    const answer = operations[`${method} ${operation}`];
    return setup && answer ? answer(setup, request) : { status: 404 };
  };
}
