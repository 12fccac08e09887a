/*
 * Joins the identity service and the account routes into one cloud over shared records. A request
 * for the cloud's origin is routed by its path, either to Identity, which looks at sessions
 * itself, or to the core routes, which get the account of the session. After the answer the
 * records are saved and listeners are told, so handlers may change the records without saving.
 */
import { buildSettings } from '@/core/environment/buildSettings';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { Signal } from '../phone/Signal';
import { CloudRecords, type Mail } from './CloudRecords';
import type { CloudRequest, CloudResponse, CloudService } from './CloudRequest';
import { Identity } from './Identity';
import { Linking } from './Linking';
import { networkRoutes } from './networkRoutes';
import { type AccountRoutes, findRoute } from './routes';

const IDENTITY = '/auth-backend';
const CORE = '/api/core';
const MISSING: CloudResponse = { status: 404 };

/** The cloud with people's accounts. It outlives the app and its page. */
export class LinvoCloud {
  readonly linking = new Linking();
  private readonly records: CloudRecords;
  readonly identity: Identity;
  private readonly core: AccountRoutes;
  private readonly changed = new Signal();

  constructor(store?: KeyValueStore) {
    this.records = new CloudRecords(store);
    this.identity = new Identity(this.records);
    this.core = {
      ...networkRoutes(this.records),
      ...this.linking.routes,
      'DELETE /auth/account': ({ account }) => {
        this.records.remove(account);
        return { status: 204 };
      },
    };
  }

  /** What the cloud has mailed, the newest last. */
  get mails(): readonly Mail[] {
    return this.records.mails;
  }

  /**
   * Reads the signal while the object is being built, so the field "changed" has to be declared
   * above it.
   */
  onChange = this.changed.add;

  /** Everybody has to log in anew. */
  endSessions(): void {
    this.records.sessions = {};
    this.save();
  }

  /** All networks are newer than any phone knows. */
  renewNetworks(): void {
    // One second ahead, so that it is later than a date stamped up to this moment.
    const updateDate = new Date(Date.now() + 1000).toISOString();
    for (const network of this.records.accounts.flatMap(({ networks }) => networks))
      network.updateDate = updateDate;
    this.save();
  }

  save(): void {
    this.records.save();
    this.changed.emit();
  }

  readonly answer: CloudService = async (request) => {
    const { origin, pathname } = new URL(buildSettings.cloudUrl);
    if (request.url.origin !== origin) return undefined;
    // Drops the path of the cloud's own URL without its final slash: for a base path of /v1/ three
    // characters go, for / none.
    const response = await this.route(
      request,
      request.url.pathname.slice(pathname.replace(/\/$/, '').length),
    );
    this.save();
    return response;
  };

  private route(request: CloudRequest, path: string): CloudResponse | Promise<CloudResponse> {
    if (path.startsWith(`${IDENTITY}/`)) {
      const found = findRoute(this.identity.routes, request, path.slice(IDENTITY.length));
      return found ? found.answer(found.call) : MISSING;
    }
    // The route is looked up before the session, so an unknown path gets 404 even from somebody
    // who is not logged in.
    const found = path.startsWith(`${CORE}/`) && findRoute(this.core, request, path.slice(CORE.length));
    if (!found) return MISSING;
    const account = this.records.accountOfSession(found.call.token);
    return account ? found.answer({ ...found.call, account }) : { status: 401 };
  }
}
