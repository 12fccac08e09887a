import { Exit } from 'effect';
import { expect, test } from 'vitest';
import { runPromiseExit, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { openBench } from '@/simulator/bench/openBench';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';

test('an account is registered, verified by the mailed code, left and entered again', async () => {
  const { cloudStore } = await openBench();
  cloudStore.onChangeEmail('ada@home.example');
  cloudStore.onChangePassword('correct horse');
  await runPromiseSafe(cloudStore.tryRegister());
  expect(cloudStore).toMatchObject({ isLoggedIn: true, isVerified: false, password: '' });

  const { code = '' } = simulatedCloud.linvo.mails.at(-1) ?? {};
  await runPromiseSafe(cloudStore.verifyAccount({ code }));
  expect(cloudStore.isVerified).toBe(true);
  expect(Exit.isFailure(await runPromiseExit(cloudStore.verifyAccount({ code })))).toBe(true);

  await runPromiseSafe(cloudStore.logout());
  expect(cloudStore.isLoggedIn).toBe(false);
  cloudStore.onChangePassword('correct horse');
  await runPromiseSafe(cloudStore.tryLogin());
  expect(cloudStore).toMatchObject({ isLoggedIn: true, isVerified: true, loggedInEmail: 'ada@home.example' });
});
