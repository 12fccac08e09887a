/*
 * Tests how links are recognised and rewritten, and how a setup goes from empty to filled to
 * downloaded in the simulated cloud.
 */
import { Result } from 'effect';
import { expect, test } from 'vitest';
import { simulatedCloud } from '@/simulator/cloud/SimulatedCloud';
import { API } from './API';
import { apiService } from './apiService';

const { autoSetup } = simulatedCloud;

// In the second link the two matches would share a slash, so just the first is replaced and the
// other stays in the path.
test.each([
  ['https://a.b/setup/1\n', 'setup-count', 'https://a.b/api/setup-count/1'],
  [' https://a.b/setup/setup/1', 'setup/info', 'https://a.b/api/setup/info/setup/1'],
])('the link %j with %s is %s', (link, operation, address) => {
  expect(new API('').patchUrl(link, operation)).toBe(address);
});

// The text before the link doesn't matter, but the identifier has to be complete.
test.each([
  ['x/setup/0A0B0C0D-0000-4000-8000-00000000000F', true],
  ['x/setup/0A0B0C0D-0000-4000-8000', false],
])('%s holds a link: %s', (text, isLink) => {
  expect(apiService.isTemplateUrl(text)).toBe(isLink);
});

test('a setup is filled once and downloaded often', async () => {
  const link = autoSetup.prepare(undefined, 'Model home');
  expect(Result.isFailure(await apiService.fetchNetwork(link))).toBe(true);
  const file = new Blob(['{"id":1}']);
  expect(await apiService.uploadNetwork(link, file)).toEqual(Result.succeed(null));
  expect(await apiService.uploadNetwork(link, file)).toMatchObject({
    failure: { kind: 'AlreadyExistsError' },
  });
  expect(await apiService.fetchTemplateStatus(link)).toEqual(
    Result.succeed({ name: 'Model home', uploaded: true }),
  );
  // The count is the number of earlier successful downloads; the failed attempt before the upload
  // didn't raise it.
  for (const count of [0, 1]) {
    expect(await apiService.fetchNetwork(link)).toEqual(Result.succeed({ network: { id: 1 }, count }));
  }
});

test('a network that is no JSON is a failure', async () => {
  expect(Result.isFailure(await apiService.fetchNetwork(autoSetup.prepare('{')))).toBe(true);
});
