/*
 * Runs the account's life, from registration to deletion, through CloudStore against a simulated
 * cloud and phone. The tests start from openWithAccount, which gives a registered, logged-in and
 * still unverified account, and then let simulatedCloud.fail spoil chosen calls or
 * linvo.endSessions end the login. Programs that must succeed go through run, which throws
 * otherwise, while runPromiseExit hands back the outcome so that a failure can be looked at. What
 * counts afterwards are the store's observable fields and what sessionService still holds, since
 * the token and the verification flows are kept there and not in the store.
 */
import type { Effect } from 'effect';
import { expect, onTestFinished, test, vi } from 'vitest';
import { type AppServices, runPromiseSafe as run, runPromiseExit } from '@/core/runtime/linvoRuntime';
import { logIn, openWithAccount, PASSWORD } from '@/simulator/bench/openWithAccount';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { CloudStore } from './CloudStore';
import { resetApp } from './resetApp';
import { sessionService } from './SecureSessionService';

const { linvo } = simulatedCloud;

/**
 * Matches part of a failed Exit. toMatchObject wants arrays of equal length, so the cause must
 * hold exactly one reason, while the error in it may have more fields than those given.
 */
const failure = (fields: object) => ({ _tag: 'Failure', cause: { reasons: [{ error: fields }] } });
const SUCCESS = { _tag: 'Success' };

/**
 * Types the address and the password at once but only gives the program back. tryRegister reads
 * both fields when it is run, so whatever is typed in between would count instead.
 */
function register(cloudStore: CloudStore, email: string) {
  cloudStore.onChangeEmail(email);
  cloudStore.onChangePassword(PASSWORD);
  return cloudStore.tryRegister();
}

test('an account is registered, verified by the link that was mailed, left and entered again', async () => {
  const { cloudStore, email, mail } = await openWithAccount();
  expect(cloudStore).toMatchObject({ isLoggedIn: true, isVerified: false, password: '' });

  const { code = '', flow } = Object.fromEntries(new URL(mail.link).searchParams);
  // The flow is right and only the code is wrong. verifyAccount then looks the user up and passes
  // the failure on, because the account is still unverified.
  const guess = cloudStore.verifyAccount({ code: 'a guess', flow });
  expect(await runPromiseExit(guess)).toMatchObject(failure({ _tag: 'CloudVerificationError' }));
  // Some people open a link twice.
  for (let opening = 0; opening < 2; opening++) {
    // Should the cloud turn down a used code the second time, verifyAccount finds isVerified on
    // after its look-up and succeeds all the same.
    await run(cloudStore.verifyAccount({ code, flow }));
    expect(cloudStore.isVerified).toBe(true);
  }

  await run(cloudStore.logout());
  expect(cloudStore.isLoggedIn).toBe(false);
  expect(await logIn(cloudStore, email, 'wrong')).toMatchObject(failure({ _tag: 'CloudLoginError' }));
  // The login itself says enough.
  simulatedCloud.fail({ call: 'GET /sessions', does: 'refuse', times: 1 });
  // tryLogin takes the user from the login's own answer before it asks for the session, and
  // onGetUserInfo never fails. So the refused look-up neither spoils the login nor hides that the
  // account is verified.
  expect(await logIn(cloudStore, email)).toMatchObject(SUCCESS);
  expect(cloudStore).toMatchObject({ isLoggedIn: true, isVerified: true, loggedInEmail: email });
});

test('a mailed code verifies the account that it was mailed to, whoever is logged in', async () => {
  const { cloudStore, email, mail } = await openWithAccount();
  await run(cloudStore.logout());
  await run(register(cloudStore, `other.${email}`));
  await run(cloudStore.verifyAccount(mail));
  // The code has verified the first account, but the store asks afterwards who is logged in and
  // takes over that user's state, which is still unverified.
  expect(cloudStore.isVerified).toBe(false);
  await logIn(cloudStore, email);
  expect(cloudStore.isVerified).toBe(true);
});

test('an address that was typed with capitals is verified, too', async () => {
  const { cloudStore, email } = await openWithAccount();
  await run(cloudStore.logout());
  await run(register(cloudStore, `Bea.${email}`));
  await run(cloudStore.verifyAccount(linvo.mails.at(-1)!));
  expect(cloudStore).toMatchObject({ isVerified: true, loggedInEmail: `Bea.${email}` });
});

test('a typed code verifies whoever it was mailed to, also after a restart and after somebody else has registered', async () => {
  const bench = await openWithAccount();
  const { email, mail } = bench;
  await run(bench.cloudStore.logout());
  await run(register(bench.cloudStore, `Other.${email}`));
  const otherMail = linvo.mails.at(-1)!;
  // Phones end the app while somebody reads the mail.
  const { cloudStore } = await bench.restart();
  // The restarted app has a new store, which has to find out first that somebody is logged in.
  await vi.waitUntil(() => cloudStore.isLoggedIn);
  // Without a flow in the call, the one that belongs to the code has to come from what the phone
  // has stored, as the store that registered the account is gone.
  await run(cloudStore.verifyAccount({ code: otherMail.code }));
  expect(cloudStore.isVerified).toBe(true);
  await run(cloudStore.logout());
  await logIn(cloudStore, email);
  // This code is older than the other account's registration. It still counts only if flows are
  // kept per address and a later one doesn't push out an earlier one.
  await run(cloudStore.verifyAccount({ code: mail.code }));
  expect(cloudStore.isVerified).toBe(true);
});

test.each<[string, (bench: Bench) => Promise<unknown>]>([
  ['is verified', ({ cloudStore, mail }) => run(cloudStore.verifyAccount(mail))],
  ['is deleted', ({ cloudStore }) => run(cloudStore.deleteAccount())],
  ['is forgotten with all else', ({ networkStore, cloudStore }) => resetApp(networkStore, cloudStore)],
])('the phone keeps no form for a mailed code once the account %s', async (_, end) => {
  const bench = await openWithAccount();
  // Shows that there is something to forget; without it, the last expectation would also hold if
  // no flow had ever been stored.
  expect(await sessionService.getVerificationFlow(bench.email)).toBe(bench.mail.flow);
  await end(bench);
  expect(await sessionService.getVerificationFlow(bench.email)).toBeUndefined();
});

test('the link of a mail that was asked for in a browser verifies the account, too', async () => {
  const { cloudStore, mail } = await openWithAccount();
  // Nobody else gets to see the form of that browser.
  simulatedCloud.fail({ call: 'GET /self-service/verification', does: 'refuse', status: 403, times: 1 });
  await run(cloudStore.verifyAccount(mail));
  expect(cloudStore.isVerified).toBe(true);
});

test('a new password takes the place of the old one', async () => {
  const { cloudStore, email } = await openWithAccount();
  const change = (current: string, next: string) => runPromiseExit(cloudStore.updatePassword(current, next));
  // Fills the field as a page would, so that the empty password further down shows that
  // updatePassword has cleared it.
  cloudStore.onChangePassword('staple battery');
  expect(await change('wrong', 'staple battery')).toMatchObject(failure({ _tag: 'CloudLoginError' }));
  // updatePassword doesn't check the length itself: the five letters go to the client, and the
  // reason comes back in the failure.
  expect(await change(PASSWORD, 'short')).toMatchObject(failure({ reasons: ['password_too_short'] }));
  expect(await change(PASSWORD, 'staple battery')).toMatchObject(SUCCESS);
  expect(cloudStore.password).toBe('');
  expect(await logIn(cloudStore, email)).toMatchObject(failure({ _tag: 'CloudLoginError' }));
  expect(await logIn(cloudStore, email, 'staple battery')).toMatchObject(SUCCESS);
});

test('a deleted account is forgotten, and its networks stay on the phone', async () => {
  const { cloudStore, network, email } = await openWithAccount({ devices: [] });
  await run(cloudStore.uploadNetwork(network));
  await run(cloudStore.deleteAccount());
  expect(cloudStore).toMatchObject({ isLoggedIn: false, loggedInEmail: '', networkList: [] });
  // resetState removes each listed network through CloudNetworks.remove, which also takes the
  // cloud's note off the phone's network. The network itself stays.
  expect(network.networkOverview?.isCloudNetwork).toBe(false);
  expect(await logIn(cloudStore, email)).toMatchObject(failure({ _tag: 'CloudLoginError' }));
});

test.each(['answers late', 'never answers'])(
  'a login keeps its session when an older look-up %s',
  async (lateness) => {
    const { cloudStore, email } = await openWithAccount();
    // Only the first look-up hangs, so the one that belongs to the login below gets its answer.
    // The function that fail returns lets the hanging call go on.
    const answer = simulatedCloud.fail({ call: 'GET /sessions', does: 'hang', times: 1 });
    const older = run(cloudStore.onGetUserInfo());
    // The older look-up was sent with a session that is now over. Whatever it learns about that
    // one must not remove the token of the new login.
    linvo.endSessions();
    await logIn(cloudStore, email);
    const token = await sessionService.getToken();
    if (lateness === 'answers late') answer();
    // Has to end in both cases, also when nobody ever lets the call go on.
    await older;
    expect(cloudStore).toMatchObject({ isLoggedIn: true, loggedInEmail: email, isFetchingUserInfo: false });
    expect(await sessionService.getToken()).toBe(token);
  },
);

test('a logout stays one when an older look-up answers late', async () => {
  const { cloudStore } = await openWithAccount();
  const answer = simulatedCloud.fail({ call: 'GET /sessions', does: 'hang', times: 1 });
  const older = run(cloudStore.onGetUserInfo());
  await run(cloudStore.logout());
  answer();
  await older;
  expect(cloudStore.isLoggedIn).toBe(false);
  expect(await sessionService.getToken()).toBeUndefined();
});

test.each([
  ['hangs', () => simulatedCloud.fail({ does: 'hang' })],
  [
    "can't be reached",
    () => {
      simulatedCloud.internet.turn(false);
      return () => simulatedCloud.internet.turn(true);
    },
  ],
])('the app starts although the cloud %s, and whoever was logged in still is', async (_, breakDown) => {
  const { restart, email } = await openWithAccount();
  // breakDown is called right here and breaks the cloud before the restart; what it returns is run
  // when the test is over and mends it.
  onTestFinished(breakDown());
  const { cloudStore } = await restart();
  // A new store doesn't know its user yet, so initStore hands the last user to onGetUserInfo,
  // which falls back on that one when the look-up brings nothing.
  await vi.waitFor(() => expect(cloudStore).toMatchObject({ isLoggedIn: true, loggedInEmail: email }));
  expect(cloudStore.isFetchingUserInfo).toBe(false);
});

test('what has happened to the account elsewhere shows when the app comes back to the front', async () => {
  const { cloudStore, network, mail } = await openWithAccount({ devices: [] });
  // Goes to the client directly and so past the store, as another phone would. The store can't
  // notice before it asks again.
  const { auth, networks } = cloudStore.ctx.meshCloudService;
  await run(auth.verification(mail.code));
  await run(networks.uploadNetwork({ name: 'Manor', uri: await network.prepareNetworkForUpload() }));
  expect(cloudStore).toMatchObject({ isVerified: false, networkList: [] });
  simulatedPhone.appState.set('background');
  simulatedPhone.appState.set('active');
  await vi.waitFor(() => expect(cloudStore.networkList).toHaveLength(1));
  expect(cloudStore.isVerified).toBe(true);
});

test('a list that never comes can be asked for again', async () => {
  const { cloudStore, network } = await openWithAccount({ devices: [] });
  await run(cloudStore.uploadNetwork(network));
  // fetchNetworks does nothing while a list is on its way. A load that never ended would therefore
  // block all later ones, so the hanging call has to end in a failure.
  simulatedCloud.fail({ call: 'GET /networks', does: 'hang', times: 1 });
  expect(await runPromiseExit(cloudStore.fetchNetworks())).toMatchObject(
    failure({ _tag: 'CloudNetworkError' }),
  );
  expect(await runPromiseExit(cloudStore.fetchNetworks())).toMatchObject(SUCCESS);
});

test('whoever leaves an account whose session has ended is logged out', async () => {
  const { cloudStore } = await openWithAccount();
  linvo.endSessions();
  expect(await runPromiseExit(cloudStore.logout())).toMatchObject(SUCCESS);
  expect(cloudStore.isLoggedIn).toBe(false);
  expect(await sessionService.getToken()).toBeUndefined();
});

test('a session that the cloud has ended shows as a logout, also when that is all it says', async () => {
  const { cloudStore } = await openWithAccount();
  linvo.endSessions();
  simulatedCloud.fail({ call: 'GET /sessions', does: 'lose the answer', times: 1 });
  // The 401 is all there is to go by: asUser sees that the session has ended and looks the user up
  // with "not logged in" as the likely answer, which holds because the look-up's own answer is
  // lost.
  expect(await runPromiseExit(cloudStore.fetchNetworks())).toMatchObject(failure({ status: 401 }));
  expect(cloudStore).toMatchObject({ isLoggedIn: false, isFetchingNetworks: false });
});

test('an address that somebody types stays when an older look-up fails', async () => {
  const { cloudStore } = await openWithAccount();
  linvo.endSessions();
  const answer = simulatedCloud.fail({ call: 'GET /sessions', does: 'hang', times: 1 });
  const older = run(cloudStore.onGetUserInfo());
  // setUser writes the address only for somebody who is logged in, so the late answer about an
  // ended session leaves this text alone.
  cloudStore.onChangeEmail('grace@home');
  answer();
  await older;
  expect(cloudStore.email).toBe('grace@home');
});

type Bench = Awaited<ReturnType<typeof openWithAccount>>;

/**
 * Each key is the call that will hang, and its program has to make that call. Otherwise nothing
 * would hold it up, and it could be done before the logout.
 */
const begun: Record<string, (bench: Bench) => Effect.Effect<unknown, unknown, AppServices>> = {
  'GET /networks': ({ cloudStore }) => cloudStore.fetchNetworks(),
  'POST /networks': ({ cloudStore, network }) => cloudStore.uploadNetwork(network),
  'POST /self-service/verification': ({ cloudStore, mail }) => cloudStore.verifyAccount(mail),
  'POST /self-service/settings': ({ cloudStore }) => cloudStore.updatePassword(PASSWORD, 'staple battery'),
  'POST /self-service/registration': ({ cloudStore, email }) => register(cloudStore, `new.${email}`),
};

test.each(Object.entries(begun))(
  'whoever logs in before the answer to %s gets nothing of it',
  async (call, begin) => {
    const bench = await openWithAccount({ devices: [] });
    const { cloudStore, network, email } = bench;
    // Gives the first account a listed network, so that the empty list at the end means something.
    // It has to come before the fault, which would otherwise catch this upload in the case of POST
    // /networks.
    await run(cloudStore.uploadNetwork(network));
    const answer = simulatedCloud.fail({ call, does: 'hang', times: 1 });
    const older = runPromiseExit(begin(bench));
    // Gives the program time to reach the call that hangs; the logout must find it waiting there.
    await vi.advanceTimersByTimeAsync(100);
    await run(cloudStore.logout());
    const other = `other.${email}`;
    await run(register(cloudStore, other));
    answer();
    // The logout has already replaced the account object that asUser watches, so the program lost
    // its race then, and the answer comes too late to matter.
    expect(await older).toMatchObject(failure({ _tag: 'CloudSessionError' }));
    const untouched = { isLoggedIn: true, loggedInEmail: other, isVerified: false, networkList: [] };
    expect(cloudStore).toMatchObject(untouched);
    // In the case of the settings call, this also shows that the new password didn't end up on the
    // other account.
    expect(await logIn(cloudStore, other)).toMatchObject(SUCCESS);
  },
);

test.each([
  ['lost', undefined],
  ['too late for a server on the way', 504],
])('what the cloud has done counts, also when its answer was %s', async (_, status) => {
  const { cloudStore, email, mail } = await openWithAccount();
  // The cloud does what it is asked and only the answer goes missing, either with the connection
  // or as a 504 from a server in between.
  const lose = (call: string) => simulatedCloud.fail({ call, does: 'lose the answer', status, times: 1 });
  lose('POST /self-service/verification');
  const verification = cloudStore.verifyAccount({ code: mail.code });
  expect(await runPromiseExit(verification)).toMatchObject(failure({ _tag: 'CloudNetworkError' }));
  // An Effect only describes the work, so running the same value again sends the code again. By
  // now the account is verified, and that settles it.
  await run(verification);
  expect(cloudStore.isVerified).toBe(true);
  lose('POST /self-service/settings');
  const update = cloudStore.updatePassword(PASSWORD, 'staple battery');
  // Succeeds at the first run although the answer is lost. The second run starts with a current
  // password that no longer holds, and must still succeed.
  await run(update);
  // Nobody may have heard of it at all.
  await run(update);
  lose('DELETE /self-service/logout');
  await run(cloudStore.logout());
  expect(cloudStore.isLoggedIn).toBe(false);
  expect(await logIn(cloudStore, email, 'staple battery')).toMatchObject(SUCCESS);
  lose('DELETE /auth/account');
  await run(cloudStore.deleteAccount());
  expect(cloudStore.isLoggedIn).toBe(false);
  lose('POST /self-service/registration');
  await run(register(cloudStore, email));
  // The first registration exists by now. Registering again with the same password has to enter
  // that account instead of failing because the address is taken.
  await run(register(cloudStore, email));
  expect(cloudStore).toMatchObject({ isLoggedIn: true, loggedInEmail: email });
});

test('leaving a page ends what it waits for', async () => {
  const { cloudStore, email } = await openWithAccount();
  // Without a call or a number of times, this holds up whatever is asked until mend is called.
  const mend = simulatedCloud.fail({ does: 'hang' });
  const page = new AbortController();
  cloudStore.onChangePassword(PASSWORD);
  const login = runPromiseExit(cloudStore.tryLogin(), { signal: page.signal });
  await vi.waitFor(() => expect(cloudStore.isProcessingLogin).toBe(true));
  // Aborting the signal interrupts the program. Its activity has to end with it, or the login
  // would look busy for good.
  page.abort();
  await login;
  expect(cloudStore.isProcessingLogin).toBe(false);
  mend();
  expect(await logIn(cloudStore, email)).toMatchObject(SUCCESS);
});

test('whoever leaves the login at its last moment gets no list of the account before', async () => {
  const { cloudStore, network, email } = await openWithAccount({ devices: [] });
  await run(cloudStore.uploadNetwork(network));
  await run(cloudStore.logout());
  const page = new AbortController();
  const { setSession } = sessionService;
  // Stores the session for real and aborts right afterwards: the phone then holds the new
  // account's token, while the store hasn't entered that account and still lists the old networks.
  vi.spyOn(sessionService, 'setSession').mockImplementationOnce(async (session) => {
    await setSession.call(sessionService, session);
    page.abort();
  });
  // With the list refused, an empty networkList can't come from the cloud. It has to come from
  // setUser, which clears the networks when the address differs from the one before.
  simulatedCloud.fail({ call: 'GET /networks', does: 'refuse', times: 1 });
  cloudStore.onChangeEmail(`other.${email}`);
  cloudStore.onChangePassword(PASSWORD);
  await runPromiseExit(cloudStore.tryRegister(), { signal: page.signal });
  await run(cloudStore.initStore());
  expect(cloudStore).toMatchObject({ loggedInEmail: `other.${email}`, networkList: [] });
});

// An empty field is invalid but shows no error, as nobody has typed yet. ada@home lacks a
// top-level domain, which isEmail asks for by default.
test.each([
  ['', false, false],
  ['ada@home', false, true],
  ['ada@home.example', true, false],
])('the address %j is valid: %s', async (email, isValid, showsError) => {
  const { cloudStore } = await openWithAccount();
  cloudStore.onChangeEmail(email);
  expect(cloudStore).toMatchObject({ isValidEmail: isValid, showInvalidEmailError: showsError });
});
