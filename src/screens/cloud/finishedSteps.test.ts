/*
 * Checks which pages are left after a login or a consent, by applying the reset actions to
 * invented stacks.
 */
import type { NavigationState } from '@react-navigation/native';
import { expect, test } from 'vitest';
import { afterConsent, afterLogin } from './finishedSteps';

/**
 * Turns 'Info' into 'CloudInfoScreen' and back. The routes have no params, so questionOf gives
 * undefined for all of them and the consent pages count as one question.
 */
const after = (end: typeof afterLogin, pages: string) => {
  const routes = pages.split(' ').map((name) => ({ name: `Cloud${name}Screen`, key: name }));
  const { payload } = end({ routes } as unknown as NavigationState);
  return payload?.routes?.map(({ name }) => name.slice('Cloud'.length, -'Screen'.length)).join(' ');
};

test.each([
  [afterLogin, 'Info LoginEmail LoginPassword', 'Overview'],
  [afterLogin, 'Info LoginEmail RegisterEmail RegisterPassword RegisterTerms', 'Overview'],
  [afterLogin, 'Overview Backup LoginPassword', 'Overview Backup'],
  [afterLogin, 'OauthAuth Info LoginEmail LoginPassword', 'OauthAuth'],
  [afterConsent, 'OauthAuth OauthConsent', 'AccountSettings'],
  [afterConsent, 'Overview AccountSettings OauthAuth OauthConsent', 'Overview AccountSettings'],
])('%o leads from %s to %s', (end, before, pages) => {
  expect(after(end, before)).toBe(pages);
});
