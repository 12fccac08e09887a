import { buildSettings } from '@/core/environment/buildSettings';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { CloudRecords, type Mail } from './CloudRecords';
import type { CloudRequest, CloudResponse, CloudService } from './CloudRequest';
import { coreRoutes } from './CoreRoutes';
import { IdentityRoutes } from './IdentityRoutes';
import { findRoute } from './routes';

const IDENTITY = '/auth-backend';
const CORE = '/api/core';

/** The cloud with the accounts. */
export class LinvoCloud {
  private readonly records: CloudRecords;
  private readonly identity: IdentityRoutes;
  private readonly core: ReturnType<typeof coreRoutes>;

  constructor(store?: KeyValueStore) {
    this.records = new CloudRecords(store);
    this.identity = new IdentityRoutes(this.records);
    this.core = coreRoutes(this.records);
  }

  /** What the cloud has mailed, the newest last. */
  get mails(): readonly Mail[] {
    return this.records.mails;
  }

  readonly answer: CloudService = async (request) => {
    const base = new URL(buildSettings.cloudUrl);
    if (request.url.origin !== base.origin) return undefined;
    const path = request.url.pathname.slice(base.pathname.replace(/\/$/, '').length);
    const response = await this.route(request, path);
    this.records.save();
    return response;
  };

  private route(request: CloudRequest, path: string): CloudResponse | Promise<CloudResponse> {
    if (path.startsWith(`${IDENTITY}/`)) {
      const found = findRoute(this.identity.routes, request, path.slice(IDENTITY.length));
      return found ? found.answer(found.call) : { status: 404 };
    }
    const found = findRoute(this.core, request, path.slice(CORE.length));
    if (!path.startsWith(`${CORE}/`) || !found) return { status: 404 };
    const account = this.records.accountOfSession(found.call.token);
    return account ? found.answer({ ...found.call, account }) : { status: 401 };
  }
}
