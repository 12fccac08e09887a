/*
 * Checks the choice of the first page and the reading of cloud links with tables of cases, without
 * drawing anything.
 */
import { expect, test } from 'vitest';
import { cloudLink } from './cloudLink';
import { startRoute } from './startRoute';

/**
 * Everything is off here, so a row names only what it changes.
 */
const state = { appStartUrl: null, isFirstStart: false, hasActiveNetwork: false };
const file = 'content://downloads/home.linvo';

// The rows fix the order of the checks: a file comes before the onboarding. A cloud link leaves
// the start at Root, as it is opened later.
test.each([
  [{ isFirstStart: true, appStartUrl: file }, {}, 'LaunchImportLoadingScreen'],
  [{ isFirstStart: true }, {}, 'OnboardingScreen'],
  [{ isFirstStart: true }, { onboardingAutoSkip: true }, 'NetworkManagerScreen'],
  [{ isFirstStart: true, hasActiveNetwork: true }, { onboardingAutoSkip: true }, 'Root'],
  [{ hasActiveNetwork: true }, {}, 'Root'],
  [{ hasActiveNetwork: true, appStartUrl: 'https://cloud.test/oauth2/link?code=1' }, {}, 'Root'],
  [{}, {}, 'NetworkManagerScreen'],
])('%j with %j starts on %s', (changes, flags, route) => {
  expect(startRoute({ ...state, ...changes }, { onboardingAutoSkip: false, ...flags })).toBe(route);
});

// %2B has to arrive as a plus, and a slash at the end of the path is ignored. The
// cloud.test.example.com row fails because the base must be followed by a slash.
test.each([
  [
    'https://cloud.test/oauth2/link?code=a%2Bb&state=c',
    { screen: 'CloudOauthLinkScreen', params: { code: 'a+b', state: 'c' } },
  ],
  ['https://cloud.test/oauth2/auth/', { screen: 'CloudOauthAuthScreen', params: {} }],
  ['https://cloud.test/settings', undefined],
  ['https://cloud.test.example.com/oauth2/link?code=1', undefined],
  ['https://cloud.test@example.com/oauth2/link?code=1', undefined],
  ['file:///oauth2/link', undefined],
])('the link %s opens %j', (url, page) => {
  expect(cloudLink(url, 'https://cloud.test')).toEqual(page);
});
