/*
 * Drives the linking of the voice assistant through a cloud store that talks to a simulated cloud
 * and phone. openLinking makes the common start: it opens the app with an account, begins an
 * attempt, reads the state out of the URL that the phone opened last, and has the cloud issue a
 * code. Tests then hand state and code back as the returning link would, whole, altered, repeated
 * or after a change of account. The simulators are shared between tests, so a replaced function or
 * a lasting fault is put back.
 */
import { expect, test } from 'vitest';
import { runPromiseSafe as run, runPromiseExit } from '@/core/runtime/linvoRuntime';
import { openKeyValueStore } from '@/platform/keyValueStore';
import { logIn, openWithAccount, PASSWORD } from '@/simulator/bench/openWithAccount';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import { isAlexaClient } from './isAlexaClient';
import { resetApp } from './resetApp';

const { linking } = simulatedCloud.linvo;
const { links } = simulatedPhone;

const lastOpened = () => new URL(links.opened.at(-1) ?? '');

async function openLinking() {
  const { cloudStore, networkStore, email } = await openWithAccount();
  await cloudStore.onPressLinkWithAlexa();
  const state = lastOpened().searchParams.get('state') ?? '';
  return { cloudStore, networkStore, email, state, code: linking.issueAssistantCode() };
}

test('the voice assistant is linked by the link that answers the last attempt, and unlinked again', async () => {
  const { cloudStore, state, code } = await openLinking();
  // Five pieces of five characters, put together by join() with its default comma: 25 characters
  // and 4 commas.
  expect(state).toMatch(/^(?:[0-9a-z]{5},){4}[0-9a-z]{5}$/);
  await cloudStore.verifyLinkingAsync({ state, code });
  expect(cloudStore).toMatchObject({ linkingResult: true, isLinkingAccount: false, isAlexaLinked: true });
  const [alexa] = cloudStore.clientsList;

  // The code is fresh, so a spent code can't be the reason for the refusal: the state has served
  // its one attempt.
  await cloudStore.verifyLinkingAsync({ state, code: linking.issueAssistantCode() });
  expect(cloudStore.linkingResult).toBe(false);
  await run(cloudStore.unlink(alexa!.id));
  expect(cloudStore.isAlexaLinked).toBe(false);
});

test('the voice assistant is linked although the answer was lost and the link is opened twice', async () => {
  const { cloudStore, state, code } = await openLinking();
  const lose = (call: string) => simulatedCloud.fail({ call, does: 'lose the answer', times: 1 });
  lose('POST /mobile/linkAmazonAccount');
  // The first opening loses its answer and still has to find out that the link was made. The
  // second one repeats the same code and must not turn that success into a failure.
  for (let opening = 0; opening < 2; opening++) {
    await cloudStore.verifyLinkingAsync({ state, code });
    expect(cloudStore).toMatchObject({ linkingResult: true, isAlexaLinked: true });
  }
  lose('DELETE /clients/linked');
  const unlinking = cloudStore.unlink(cloudStore.clientsList[0]!.id);
  expect(await runPromiseExit(unlinking)).toMatchObject({ _tag: 'Failure' });
  // An Effect only describes the work, so running the same value again sends a new request.
  // CloudHttp.remove takes a client that is already gone as removed.
  await run(unlinking);
  expect(cloudStore.isAlexaLinked).toBe(false);
});

test.each([
  ['of an earlier attempt', ({ code }: Answer) => ({ code, state: 'other' })],
  ['without a state', ({ code }: Answer) => ({ code })],
  ['without a code, since its user refused', ({ state }: Answer) => ({ state })],
  ['with a code that the cloud refuses', ({ state }: Answer) => ({ state, code: 'made up' })],
  ['with nothing', () => undefined],
])('a link %s links nothing', async (_name, answer) => {
  const { cloudStore, ...opened } = await openLinking();
  await cloudStore.verifyLinkingAsync(answer(opened));
  expect(cloudStore).toMatchObject({ linkingResult: false, isLinkingAccount: false, isAlexaLinked: false });
});

test('a link that no attempt came before links nothing', async () => {
  const { cloudStore, code } = await openLinking();
  openKeyValueStore('kvo-app-db').clearAll();
  // The link has no state and none is stored. Compared as they are, undefined would equal
  // undefined and the link would pass; readStored fails on a missing key instead.
  await cloudStore.verifyLinkingAsync({ code });
  expect(cloudStore).toMatchObject({ linkingResult: false, isAlexaLinked: false });
});

test('whoever logs in next is not linked by an attempt of the account before', async () => {
  const { cloudStore, ...answer } = await openLinking();
  await run(cloudStore.logout());
  cloudStore.onChangeEmail('grace@home.example');
  cloudStore.onChangePassword('correct horse');
  await run(cloudStore.tryRegister());
  // The code is still unused here, so the refusal comes from the change of account.
  await cloudStore.verifyLinkingAsync(answer);
  expect(cloudStore).toMatchObject({ linkingResult: false, isAlexaLinked: false });
});

test.each([
  ['the cloud ends the session', 'the same person', true],
  ['the cloud ends the session', 'another person', false],
  ['the app is reset', 'the same person', false],
])('after %s, and %s logs in, the link still counts: %s', async (end, who, isLinked) => {
  const { cloudStore, networkStore, email, ...answer } = await openLinking();
  if (end === 'the app is reset') await resetApp(networkStore, cloudStore);
  simulatedCloud.linvo.endSessions();
  // Opening the link while logged out must not use up the attempt, however often it happens: in
  // the first row the same state and code still link after the login.
  for (let opening = 0; opening < 2; opening++) {
    expect(await runPromiseExit(cloudStore.verifyLinking(answer))).toMatchObject({ _tag: 'Failure' });
    expect(cloudStore).toMatchObject({ isLoggedIn: false, isAlexaLinked: false });
  }
  if (who === 'the same person') {
    await logIn(cloudStore, email);
  } else {
    // This address differs from the one stored with the attempt, so isOwnLinking says no although
    // the state matches.
    cloudStore.onChangeEmail(`other.${email}`);
    cloudStore.onChangePassword(PASSWORD);
    await run(cloudStore.tryRegister());
  }
  await cloudStore.verifyLinkingAsync(answer);
  expect(cloudStore).toMatchObject({ linkingResult: isLinked, isAlexaLinked: isLinked });
});

test('nothing is said of a voice assistant whose state the cloud has not told', async () => {
  const { cloudStore, ...answer } = await openLinking();
  await run(cloudStore.loadLinkedClients());
  expect(cloudStore.isAlexaMissing).toBe(true);
  // Without a number of times the refusal lasts until mend is called, so both looks meet it.
  // Linking succeeds meanwhile, but a list that can't be read must count as unknown and not as a
  // missing assistant.
  const mend = simulatedCloud.fail({ call: 'GET /clients/linked', does: 'refuse' });
  for (let look = 0; look < 2; look++) {
    await cloudStore.verifyLinkingAsync(answer);
    expect(cloudStore).toMatchObject({ linkingResult: true, isAlexaMissing: false, areClientsKnown: false });
  }
  mend();
  await run(cloudStore.loadLinkedClients());
  expect(cloudStore.isAlexaLinked).toBe(true);
});

test('without the app of the voice assistant its page opens', async () => {
  const { isInstalled } = links;
  // Makes the phone deny links with '/app?', so that openAlexa takes the fallback link, whose path
  // is '/web'.
  links.isInstalled = (url) => !url.includes('/app?');
  await openLinking();
  links.isInstalled = isInstalled;
  expect(lastOpened().pathname).toBe('/web');
});

// Outside development the exact spelling counts: capitals alone make the second row false.
// Development also takes 'My Alexa', but not just any name, as 'Diary' shows.
test.each([
  ['linvo-mesh-homeskill', false, true],
  ['Linvo-Mesh-HomeSkill', false, false],
  ['My Alexa', false, false],
  ['My Alexa', true, true],
  ['Diary', true, false],
])('a service named %j, with development %s, is the voice assistant: %s', (name, isDev, isAlexa) => {
  expect(isAlexaClient({ name }, { isDev })).toBe(isAlexa);
});

interface Answer {
  state: string;
  code: string;
}
