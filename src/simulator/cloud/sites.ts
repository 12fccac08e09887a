/*
 * Describes the pages of the simulated web sites as data and has `drawWebPage` show them.
 * `showSite` is the way in, `findPage` picks the page by its address, and the actions of a page
 * change the cloud or return the page that follows. Both ways to a new password end in `save`; the
 * assistant's page reports to the app by a link instead.
 */
import { buildSettings } from '@/core/environment/buildSettings';
import { drawWebPage, type WebPage } from '../phone/drawWebPage';
import type { PhoneLinks } from '../phone/PhoneLinks';
import type { Account } from './CloudRecords';
import type { LinvoCloud } from './LinvoCloud';
import type { SimulatedCloud } from './SimulatedCloud';
import { ASSISTANT_URL, services } from './services';

const newPassword = { label: 'New password', type: 'password' } as const;

/**
 * Without an owner nothing is changed and the page reads "The password stays: that is not the
 * right proof." The cloud is saved whether or not the change succeeded.
 */
const save = (cloud: LinvoCloud, owner: Account | undefined, password = ''): WebPage => {
  const fault = owner ? cloud.identity.setPassword(owner, password)?.text : 'that is not the right proof';
  cloud.save();
  return fault
    ? { title: 'Not changed', text: `The password stays: ${fault}.` }
    : { title: 'Password changed' };
};

const settingsPage = (cloud: LinvoCloud): WebPage => ({
  title: 'Change your password',
  fields: {
    email: { label: 'Email', type: 'email' },
    password: { label: 'Current password', type: 'password' },
    next: newPassword,
  },
  actions: {
    Save: ({ email = '', password = '', next }) =>
      save(cloud, cloud.identity.ownerBy({ email, password }), next),
  },
});

const resetPage = (cloud: LinvoCloud): WebPage => ({
  title: 'Forgotten your password?',
  text: 'We mail you a code.',
  fields: { email: { label: 'Email', type: 'email' } },
  actions: {
    'Send code': ({ email = '' }) => {
      // The result isn't looked at: the next page is the same for every email address.
      cloud.identity.startRecovery(email);
      cloud.save();
      return {
        title: 'Choose a new password',
        fields: { code: { label: 'Code', type: 'text' }, next: newPassword },
        actions: { Save: ({ code = '', next }) => save(cloud, cloud.identity.ownerBy({ code }), next) },
      };
    },
  },
});

/** The voice assistant answers with a link that opens the app. */
function assistantPage({ linking }: LinvoCloud, links: PhoneLinks, state: string): WebPage {
  // `state` goes back unchanged with either answer, added last so that no field can replace it.
  const answer = (fields: Record<string, string>) => {
    links.receive(`${buildSettings.cloudUrl}/oauth2/link?${new URLSearchParams({ ...fields, state })}`);
    return undefined;
  };
  return {
    title: 'Link Linvo Mesh?',
    text: 'The voice assistant will control your devices.',
    actions: {
      // The code is issued on the press, not when the page is drawn, so looking at the page or
      // cancelling uses none.
      Link: () => answer({ code: linking.issueAssistantCode() }),
      Cancel: () => answer({ error: 'access_denied' }),
    },
  };
}

/** Where services hear whether they may use an account. */
const answerPage = (query: URLSearchParams): WebPage =>
  query.has('code')
    ? { title: 'You are linked' }
    : { title: 'Not linked', text: query.get('error_description') ?? '' };

function findPage(url: URL, { linvo }: SimulatedCloud, links: PhoneLinks): WebPage | undefined {
  const address = url.origin + url.pathname;
  const query = url.searchParams;
  if (address === `${buildSettings.cloudUrl}/settings`) return settingsPage(linvo);
  if (address === `${buildSettings.cloudUrl}/password-reset`) return resetPage(linvo);
  // Must come before the check of the origin: the assistant's own `/linked` address lies on that
  // origin too and would otherwise show the question again.
  const isAnswer = services.some(({ redirectUris }) => redirectUris.includes(address));
  if (isAnswer) return answerPage(query);
  return url.origin === ASSISTANT_URL ? assistantPage(linvo, links, query.get('state') ?? '') : undefined;
}

/** Opens a page of a simulated site in the phone's browser. Answers whether there is one at the address. */
export function showSite(url: string, cloud: SimulatedCloud, links: PhoneLinks): boolean {
  // `new URL` throws on text that is no address, hence the test before it.
  const page = URL.canParse(url) ? findPage(new URL(url), cloud, links) : undefined;
  if (page) drawWebPage(url, page, links);
  return page !== undefined;
}
