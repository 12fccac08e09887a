/*
 * Builds a table of handlers that work on the caller's account: one removes it, one lists its
 * networks without their documents and gateways, and one answers an empty list.
 */
import type { Account, CloudRecords, StoredNetwork } from './CloudRecords';
import type { Routes } from './routes';

const infoOf = ({ network: _, gateway: __, ...info }: StoredNetwork) => info;

/** What the cloud keeps for somebody who is logged in. */
export const coreRoutes = (records: CloudRecords): Routes<{ account: Account }> => ({
  'DELETE /auth/account': ({ account }) => {
    records.remove(account);
    return { status: 204 };
  },
  'GET /networks': ({ account }) => ({ status: 200, body: account.networks.map(infoOf) }),
  'GET /clients/linked': () => ({ status: 200, body: [] }),
});
