/*
 * Checks how the cloud client reads what the cloud answers: refused forms, linked services,
 * gateways, web pages from somebody on the way, and records of a wrong form. Some tests call a
 * client built here, others go through the store that openWithAccount gives. CloudHttp asks for
 * the token at each request, so the client can be built before anybody logs in. Two tests replace
 * the handler of the shared simulated cloud and put it back.
 */
import { Effect, Option } from 'effect';
import { expect, test } from 'vitest';
import { buildSettings } from '@/core/environment/buildSettings';
import { runPromiseSafe as run } from '@/core/runtime/linvoRuntime';
import { openWithAccount } from '@/simulator/bench/openWithAccount';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';
import { accessLink, voiceAssistant } from '@/simulator/cloud/services';
import { sessionService } from '../SecureSessionService';
import { LinvoMeshCloudClient } from './LinvoMeshCloudClient';
import type { AccountLinkingQueryParams } from './records';
import { registrationRefusal } from './registrationRefusal';

const message = (id: number, reason?: string) => ({ id, context: reason ? { reason } : {} });

// For 4000005 the reason text decides: none gives 'password_too_short', 'too similar' gives
// 'too_similar', and a text that names both similarity and breaches gives
// 'password_found_in_database'. Messages of the form come before those of its nodes, repeated ones
// stay, an unknown id adds nothing, and null is allowed in place of lists, nodes and contexts.
test.each([
  [{ messages: [message(4000001)] }, ['not_a_valid_email']],
  [
    { messages: [message(4000007)], nodes: [{}, { messages: [message(4000005, 'too similar')] }] },
    ['already_registered', 'too_similar'],
  ],
  [{ messages: [message(4000005, 'similar, and in breaches')] }, ['password_found_in_database']],
  [{ messages: [message(4000005), message(4000005)] }, ['password_too_short', 'password_too_short']],
  [
    { nodes: [{ messages: [4000031, 4000032, 4000034].map((id) => message(id)) }] },
    ['too_similar', 'password_too_short', 'password_found_in_database'],
  ],
  [{ messages: [message(4000028), message(4000040)] }, ['already_registered', 'not_a_valid_email']],
  [{ messages: [message(1)] }, []],
  [{ messages: null, nodes: [null, { messages: [{ id: 4000007, context: null }] }] }, ['already_registered']],
  [undefined, []],
])('the refused form %j says %j', (ui, reasons) => {
  expect(registrationRefusal({ ui }).reasons).toEqual(reasons);
});

/**
 * CloudHttp needs a base address without a slash at its end, so the client has to cope with the
 * two added here.
 */
const client = new LinvoMeshCloudClient(`${buildSettings.cloudUrl}//`, sessionService);
const { accountLinking } = client;

const queryOf = (link: string) =>
  Object.fromEntries(new URL(link).searchParams) as unknown as AccountLinkingQueryParams;

test('a service gets access once its owner allows it, and loses it again', async () => {
  await openWithAccount();
  const [redirectUri = ''] = voiceAssistant.redirectUris;
  // Asks anew at each call, since consent data can be answered once: the second allow with the
  // same data gets 403, and deny below needs data of its own.
  const ask = () =>
    run(accountLinking.getAccountLinkingInfo(queryOf(accessLink(voiceAssistant, redirectUri, 'x'))));
  const { client: service, consentData } = await ask();
  expect(service.name).toBe(voiceAssistant.name);
  expect(consentData.requested_scope).toEqual(voiceAssistant.permissions);
  expect(await run(accountLinking.allow(consentData))).toEqual(expect.any(String));
  await expect(run(accountLinking.allow(consentData))).rejects.toMatchObject({ status: 403 });
  await run(accountLinking.deny((await ask()).consentData));

  // The denial answered a later request, so the access allowed before it is still there.
  const [linked] = await run(accountLinking.getLinkedClients());
  expect(linked).toMatchObject({ id: voiceAssistant.id, linkTime: expect.any(Date) });
  await run(accountLinking.unlinkClient(voiceAssistant.id));
  expect(await run(accountLinking.getLinkedClients())).toEqual([]);
});

test('an address that the service has not registered is refused', async () => {
  await openWithAccount();
  const query = queryOf(accessLink(voiceAssistant, 'https://thief.example', 'x'));
  await expect(run(accountLinking.getAccountLinkingInfo(query))).rejects.toMatchObject({ status: 403 });
});

test('a gateway is registered for a network once', async () => {
  const { cloudStore, network } = await openWithAccount({ devices: [] });
  // A network that isn't uploaded is a failure and not an empty answer, whereas a missing gateway
  // below is a success with Option.none.
  await expect(run(cloudStore.isNetworkUploaded(network))).rejects.toMatchObject({
    _tag: 'CloudNotFoundError',
  });
  await run(cloudStore.uploadNetwork(network));
  const { id } = await run(cloudStore.isNetworkUploaded(network));
  expect(await run(cloudStore.getGateway(id))).toEqual(Option.none());
  const gateway = await run(cloudStore.addGateway(id, 'device'));
  expect(gateway.id).toBe('device');
  expect(await run(cloudStore.getGateway(id))).toEqual(Option.some(gateway));
});

// With 200 the page gets as far as the filter after the request, while the other two arrive as
// errors of axios. Both ways drop the status, because a 404 from a stranger must not pass for a
// deleted account.
test.each([200, 401, 404])(
  'a web page with the status %i says that the cloud is out of reach',
  async (status) => {
    const { cloudStore } = await openWithAccount();
    const { handle } = simulatedCloud;
    simulatedCloud.handle = async () => ({ status, body: '<html>Welcome to our hotel</html>' });
    // Flip swaps success and failure, so run gives the error as a value, and a deletion that went
    // through would reject.
    const error = await run(Effect.flip(cloudStore.deleteAccount()));
    // Put back before the expectations, so that a failing one doesn't leave the page to later
    // tests.
    simulatedCloud.handle = handle;
    expect(error).toMatchObject({ _tag: 'CloudNetworkError', status: undefined });
    expect(cloudStore.isLoggedIn).toBe(true);
  },
);

test('an answer of another form is a failure that quotes nothing', async () => {
  const { cloudStore } = await openWithAccount({ devices: [] });
  const { handle } = simulatedCloud;
  simulatedCloud.handle = async () => ({ status: 200, body: [{ id: 'no UUID', networkKey: 'secret' }] });
  const error = await run(Effect.flip(cloudStore.fetchNetworks()));
  simulatedCloud.handle = handle;
  expect(error._tag).toBe('SchemaError');
  // The message is checked apart, since JSON.stringify leaves out properties that aren't
  // enumerable.
  expect(`${JSON.stringify(error)}${error.message}`).not.toContain('secret');
});
