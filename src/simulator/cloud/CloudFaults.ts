import type { CloudRequest } from './CloudRequest';

export interface CloudFault {
  /** Such as "PUT /networks". Without it, any call. */
  call?: string;
  /** The answer to a call that hangs comes when the fault is mended. */
  does: 'hang' | 'refuse' | 'lose the answer';
  /** Of the refusal, or of what a server on the way says in place of the lost answer. */
  status?: number;
  /** How often; else always. */
  times?: number;
}

interface Entry {
  fault: CloudFault;
  left: number;
  mended: Promise<void>;
}

/** The parts of the cloud have paths of their own below these. */
const PARTS = /^.*?\/(?:api\/core|auth-backend)(?=\/)/;

/** How calls go wrong. */
export class CloudFaults {
  private readonly list: Entry[] = [];

  /** Answers the function that mends it. */
  add(fault: CloudFault): () => void {
    const { promise: mended, resolve } = Promise.withResolvers<void>();
    const entry = { fault, left: fault.times ?? Number.POSITIVE_INFINITY, mended };
    this.list.push(entry);
    return () => {
      entry.left = 0;
      resolve();
    };
  }

  /** What happens to a call, if anything. It counts as one of the fault's times. */
  meet({ method, url }: CloudRequest): (CloudFault & Pick<Entry, 'mended'>) | undefined {
    const call = `${method} ${url.pathname.replace(PARTS, '')}`;
    const entry = this.list.find(({ fault, left }) => left > 0 && call.startsWith(fault.call ?? ''));
    if (!entry) return undefined;
    entry.left--;
    return { ...entry.fault, mended: entry.mended };
  }
}
