/*
 * Opens a bench and registers a new account through the app's own cloud store, then hands out its
 * email and the latest mail of the simulated cloud; `logIn` fills in the same two fields.
 */
import type { CloudStore } from '@/cloud/CloudStore';
import { sessionService } from '@/cloud/SecureSessionService';
import { runPromiseExit, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';
import { openBench } from './openBench';

export const PASSWORD = 'correct horse';

let accounts = 0;

/** The whole app but its pages, with somebody who has just registered. */
export async function openWithAccount(options?: Parameters<typeof openBench>[0]) {
  // Comes before the bench, so that the app doesn't start with an earlier session.
  await sessionService.clearSession();
  const bench = await openBench(options);
  // The count keeps accounts apart within one run.
  const email = `ada${++accounts}@home.example`;
  bench.cloudStore.onChangeEmail(email);
  bench.cloudStore.onChangePassword(PASSWORD);
  await runPromiseSafe(bench.cloudStore.tryRegister());
  return { ...bench, email, mail: simulatedCloud.linvo.mails.at(-1)! };
}

export function logIn(cloudStore: CloudStore, email: string, password = PASSWORD) {
  cloudStore.onChangeEmail(email);
  cloudStore.onChangePassword(password);
  return runPromiseExit(cloudStore.tryLogin());
}
