/*
 * Walks an account through its life against the simulated cloud and checks that no secret met on
 * the way shows up in the log or in the outcome of a failed call. Each secret joins one set as
 * soon as it is known, while a sink gathers the log records and run gathers the failures. The
 * search comes last, over everything at once, so the order in which secrets become known doesn't
 * matter.
 */
import { type Effect, Exit, Option } from 'effect';
import { afterEach, expect, test } from 'vitest';
import { type LogRecord, logSettings } from '@/core/logger/Logger';
import { type AppServices, runPromiseExit } from '@/core/runtime/linvoRuntime';
import { logIn, openWithAccount, PASSWORD } from '@/simulator/bench/openWithAccount';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';
import { accessLink, voiceAssistant } from '@/simulator/cloud/services';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { AccountLinkingQueryParams } from './client/records';
import { sessionService } from './SecureSessionService';

const NEW_PASSWORD = 'staple battery';

// The sinks are shared by the whole module, so the test's own one has to be taken out again.
afterEach(() => {
  logSettings.sinks = [];
});

test('no secret is in the log or in an error, whatever succeeds and fails', async () => {
  const records: LogRecord[] = [];
  const errors: unknown[] = [];
  const secrets = new Set([PASSWORD, NEW_PASSWORD]);
  logSettings.sinks = [(record) => records.push(record)];
  /** Once as it should go, once without an answer and once refused. */
  const run = async <Value>(program: Effect.Effect<Value, unknown, AppServices>) => {
    // The token is read before each program, since logging in or out may change it. Without one,
    // PASSWORD is added, which the set holds already.
    secrets.add((await sessionService.getToken()) ?? PASSWORD);
    // Both failures come before the success, because a program such as logout or deleteAccount
    // changes what a later run would meet. The same program can run three times, as it does
    // nothing until it is run.
    simulatedCloud.isOnline = false;
    errors.push(await runPromiseExit(program));
    simulatedCloud.isOnline = true;
    const mend = simulatedCloud.fail({ does: 'refuse', status: 403 });
    errors.push(await runPromiseExit(program));
    mend();
    // Gives the value of the run that should succeed, or undefined if it failed too.
    return Exit.getSuccess(await runPromiseExit(program)).pipe(Option.getOrUndefined);
  };

  const { cloudStore, network, email, mail } = await openWithAccount({ devices: ['com.orvanta.led.white'] });
  const { accountLinking } = cloudStore.ctx.meshCloudService;
  const [redirectUri = ''] = voiceAssistant.redirectUris;
  secrets.add(mail.code).add(network.networkKey).add(network.deviceStore.nodes[0]!.deviceKey!);
  await run(cloudStore.verifyAccount({ code: mail.code }));
  const { id = '' } = (await run(cloudStore.uploadNetwork(network))) ?? {};
  await run(cloudStore.updateNetwork(id, network.id));
  await run(cloudStore.downloadNetwork(id));
  secrets.add((await run(cloudStore.addGateway(id, 'gateway')))!.token);

  await cloudStore.onPressLinkWithAlexa();
  // The state is made on the phone, so the link that was just opened is where the test can read
  // it.
  const { state = '' } = Object.fromEntries(new URL(simulatedPhone.links.opened.at(-1)!).searchParams);
  const code = simulatedCloud.linvo.linking.issueAssistantCode();
  // The state has commas between its pieces, which an address holds as %2C. The plain form alone
  // would miss a state quoted within a link.
  secrets.add(state).add(encodeURIComponent(state)).add(code);
  await run(cloudStore.verifyLinking({ code, state }));
  const { searchParams } = new URL(accessLink(voiceAssistant, redirectUri, 'state of the service'));
  secrets.add(searchParams.get('state')!);
  const query = Object.fromEntries(searchParams) as unknown as AccountLinkingQueryParams;
  const { consentData } = (await run(accountLinking.getAccountLinkingInfo(query)))!;
  secrets.add(consentData.challenge).add(consentData.cookie);
  secrets.add((await run(accountLinking.allow(consentData)))!);

  await run(cloudStore.updatePassword(PASSWORD, NEW_PASSWORD));
  await run(cloudStore.logout());
  // One attempt with the former password and one with the new. The session has to be back before
  // the account can be deleted.
  errors.push(await logIn(cloudStore, email, PASSWORD), await logIn(cloudStore, email, NEW_PASSWORD));
  await run(cloudStore.deleteAccount());

  // An error may show different things as JSON and as a string, so both forms are searched.
  const log = JSON.stringify([records, errors]) + errors.join();
  // Shows that records and errors were really gathered: with an empty log, the search for secrets
  // would pass without proving anything. The entry with 403 is the message of a CloudNetworkError
  // from the refused upload.
  for (const step of ['login with', 'upload progress', 'POST /networks: 403', 'delete account']) {
    expect(log).toContain(step);
  }
  for (const secret of secrets) expect(log).not.toContain(secret);
  expect(cloudStore.password).toBe('');
});
