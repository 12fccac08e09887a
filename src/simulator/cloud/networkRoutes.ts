/*
 * Answers the requests of one account for its networks and their gateways. Uploaded files pass
 * through `readUpload`, which takes out the few values that are stored, and routes with an id get
 * their record from `withNetwork`. The records are changed in place inside `account.networks`.
 */
import { Schema } from 'effect';
import { newId } from '@/simulator/newId';
import type { CloudRecords, StoredNetwork } from './CloudRecords';
import type { CloudResponse } from './CloudRequest';
import type { AccountRoutes } from './routes';

const MISSING: CloudResponse = { status: 404 };
const DAMAGED: CloudResponse = { status: 422 };
const DONE: CloudResponse = { status: 204 };

/**
 * Throws unless the text is JSON with at least one net key, which is what makes `netKeys[0]`
 * certain to exist later.
 */
const readDocument = Schema.decodeUnknownSync(
  Schema.fromJsonString(
    Schema.Struct({ netKeys: Schema.NonEmptyArray(Schema.Struct({ key: Schema.String })) }),
  ),
);

const infoOf = ({ network: _, gateway: __, ...info }: StoredNetwork) => info;

async function readUpload(
  body: unknown,
): Promise<Pick<StoredNetwork, 'name' | 'networkKey' | 'network'> | undefined> {
  const file = body instanceof FormData ? body.get('file') : null;
  if (!(file instanceof File)) return undefined;
  try {
    const network = await file.text();
    // The decoded form serves only to find the first net key; the stored text stays exactly as it
    // was sent.
    return { name: file.name, networkKey: readDocument(network).netKeys[0].key, network };
  } catch {
    return undefined;
  }
}

/** The networks that an account keeps in the cloud, each with a gateway perhaps. */
export const networkRoutes = (records: CloudRecords): AccountRoutes => ({
  'GET /networks': ({ account }) => ({ status: 200, body: account.networks.map(infoOf) }),
  'POST /networks': async ({ account, body }) => {
    const upload = await readUpload(body);
    if (!upload) return DAMAGED;
    const now = new Date().toISOString();
    // An upload carries no id or dates, so the spread can't overwrite them.
    const network = { id: newId(), ...upload, creationDate: now, updateDate: now };
    account.networks.push(network);
    return { status: 201, body: infoOf(network) };
  },
  'GET /networks/:id': withNetwork(({ gateway: _, ...network }) => ({ status: 200, body: network })),
  'PUT /networks/:id': withNetwork(async (network, { body }) => {
    const upload = await readUpload(body);
    if (!upload) return DAMAGED;
    // Changed in place: the id, the creation date and a connected gateway outlive a new upload.
    Object.assign(network, upload, { updateDate: new Date().toISOString() });
    return { status: 200, body: infoOf(network) };
  }),
  'DELETE /networks/:id': withNetwork((network, { account }) => {
    // `withNetwork` hands over the very object from this array, so `indexOf` finds it.
    account.networks.splice(account.networks.indexOf(network), 1);
    return DONE;
  }),
  'POST /gateways': ({ account, body }) => {
    const { networkId, gatwayId = newId() } = (body ?? {}) as Record<string, string | undefined>;
    const network = account.networks.find(({ id }) => id === networkId);
    // Checked before the loop, so that a request for an unknown network takes no gateway away from
    // another.
    if (!network) return MISSING;
    // A gateway has one place, whoever it was connected for before.
    for (const other of records.accounts.flatMap(({ networks }) => networks))
      if (other.gateway?.id === gatwayId) delete other.gateway;
    network.gateway = { id: gatwayId, token: newId() };
    return { status: 201, body: network.gateway };
  },
  'GET /gateways/:id': withNetwork(({ gateway = {} }) => ({ status: 200, body: gateway })),
});

function withNetwork(
  answer: (
    network: StoredNetwork,
    call: Parameters<AccountRoutes[string]>[0],
  ) => CloudResponse | Promise<CloudResponse>,
): AccountRoutes[string] {
  return (call) => {
    // Searches only the caller's own account: an id from another one gets 404.
    const network = call.account.networks.find(({ id }) => id === call.params.id);
    return network ? answer(network, call) : MISSING;
  };
}
