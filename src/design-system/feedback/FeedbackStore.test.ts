/*
 * Runs the real store against a fake `post` and a logger that collects its lines, to check what is
 * sent, which state is left behind and what reaches the log. `storeWith` fills in a story and
 * returns the store with both records, while each test chooses the tracker's answer. The device
 * details come from the simulated phone, which is set up before each test.
 */
import { beforeEach, expect, test } from 'vitest';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { FeedbackEnvironment, TrackerRequest } from './FeedbackEnvironment';
import { FeedbackStore } from './FeedbackStore';

const TOKEN = '1b9d6bcd-bbfd-4b2d-9b5d-ab8dfbbd4bed';

// The description expected below spells these values out. Platform, system version and API level
// aren't set here.
beforeEach(() => {
  Object.assign(simulatedPhone.information, {
    modelId: 'P7',
    brand: 'Acme',
    systemBuildId: 'B1',
    appVersion: '4.9.0',
    fontScale: 1.3,
  });
});

/**
 * `answer` is a function, so a rejected promise comes into being only when the store posts and is
 * there to catch it.
 */
function storeWith(answer: () => Promise<{ status: number; body: string }>, token = TOKEN) {
  const posts: TrackerRequest[] = [];
  const log: unknown[] = [];
  const write = (...line: unknown[]) => log.push(line);
  const env: FeedbackEnvironment = {
    shortcut: { token, projectId: 63, epicId: 20916 },
    post: (request) => {
      posts.push(request);
      return answer();
    },
    logger: { debug: write, info: write, error: write },
  };
  const store = new FeedbackStore({ env });
  store.setStoryType('bug');
  store.setTitle('Lamp FLICKERS');
  store.setDescription('Since today.');
  return { store, posts, log };
}

test('a story is posted with its name, the phone’s details and the token, which isn’t logged', async () => {
  const { store, posts, log } = storeWith(async () => ({ status: 201, body: '{"id":1}' }));
  await store.submitStory('Linvo');
  // The default stands in if nothing was posted: the test then fails at an expectation and not
  // while taking the request apart.
  const [{ path, headers, body } = { path: '', headers: {}, body: '' }, ...others] = posts;
  expect(others).toEqual([]);
  expect(path).toBe('/api/v3/stories');
  expect(headers).toEqual({ 'Content-Type': 'application/json', 'Shortcut-Token': TOKEN });
  // No requester was chosen, so `requested_by_id` is undefined and `JSON.stringify` drops the key.
  expect(JSON.parse(body)).toEqual({
    name: 'fix(linvo): lamp flickers',
    description: `Since today.

**Device Info**
Platform       : Android
System Version : 14
BuildId        : B1
Font-Scale     : 1.3
Api-Level      : 34
DeviceId       : P7
Brand          : Acme
Version        : 4.9.0`,
    project_id: 63,
    epic_id: 20916,
    story_type: 'bug',
    owner_ids: ['00000000-0000-4000-8000-000000000002', '00000000-0000-4000-8000-000000000003'],
  });
  // A success clears only the two texts; the story type stays for the next story.
  expect(store).toMatchObject({ feedbackState: 'success', title: '', description: '', storyType: 'bug' });
  expect(JSON.stringify(log)).not.toContain(TOKEN);
});

// The last column counts the requests: a missing token stops the store before it posts, the other
// failures come after.
test.each([
  ['the tracker refuses it', async () => ({ status: 401, body: '{"message":"Unauthorized"}' }), TOKEN, 1],
  ['the answer is no JSON', async () => ({ status: 200, body: '<html>' }), TOKEN, 1],
  ['there is no connection', () => Promise.reject(new Error('offline')), TOKEN, 1],
  ['the build has no token', async () => ({ status: 201, body: '{}' }), '', 0],
])('the text stays when %s', async (_, answer, token, requests) => {
  const { store, posts } = storeWith(answer, token);
  await store.submitStory('linvo');
  expect(store).toMatchObject({ feedbackState: 'fail', title: 'Lamp FLICKERS', description: 'Since today.' });
  expect(posts).toHaveLength(requests);
});

test('a second press during an upload sends nothing', async () => {
  const { store, posts } = storeWith(async () => ({ status: 201, body: '{}' }));
  // The first call sets `uploading` before its first `await`, so the second, begun in the same
  // tick, already finds it and returns.
  await Promise.all([store.submitStory('linvo'), store.submitStory('linvo')]);
  expect(posts).toHaveLength(1);
});
