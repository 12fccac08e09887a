/*
 * Runs the Ory Kratos client against the simulated cloud through the axios adapter, so that
 * requests and answers must have the shapes which that client uses. The steps build on each other:
 * registration names the form for the mailed code, the code verifies the address, a login gives a
 * token, and the logout makes that token worthless.
 */
import { Configuration, FrontendApi } from '@ory/kratos-client';
import axios from 'axios';
import { expect, test } from 'vitest';
import { buildSettings } from '@/core/environment/buildSettings';
import { cloudAdapter } from './cloudAdapter';
import { SimulatedCloud } from './SimulatedCloud';

test("the identity service's own client registers, verifies, logs in and logs out", async () => {
  const cloud = new SimulatedCloud();
  const http = axios.create({ adapter: cloudAdapter(cloud) });
  const basePath = `${buildSettings.cloudUrl}/auth-backend`;
  const api = new FrontendApi(new Configuration({ basePath }), basePath, http);
  const account = { method: 'password', password: 'correct horse' } as const;
  const email = 'ada@home.example';

  const { data: form } = await api.createNativeRegistrationFlow();
  const { data: registration } = await api.updateRegistrationFlow({
    flow: form.id,
    updateRegistrationFlowBody: { ...account, traits: { email } },
  });
  // Registration says what comes next. The check also narrows the type, without which step.flow
  // could not be read below.
  const [step] = registration.continue_with ?? [];
  if (step?.action !== 'show_verification_ui') throw new Error('no form for the mailed code');
  const { data: verification } = await api.updateVerificationFlow({
    flow: step.flow.id,
    updateVerificationFlowBody: { method: 'code', code: cloud.linvo.mails[0]?.code },
  });
  expect(verification.state).toBe('passed_challenge');

  const { data: loginForm } = await api.createNativeLoginFlow();
  const { data: login } = await api.updateLoginFlow({
    flow: loginForm.id,
    updateLoginFlowBody: { ...account, identifier: email },
  });
  const { session_token = '' } = login;
  const whoAmI = () => api.toSession({ xSessionToken: session_token });
  expect((await whoAmI()).data.identity?.verifiable_addresses).toMatchObject([
    { value: email, verified: true },
  ]);
  await api.performNativeLogout({ performNativeLogoutBody: { session_token } });
  // The token is gone from the records, so the cloud answers 401, which the adapter turns into a
  // rejection as axios does by default.
  await expect(whoAmI()).rejects.toMatchObject({ response: { status: 401 } });
});
