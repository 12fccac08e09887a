import type { RootRoutes } from '@/ui/navigation/RootRoutes';

type CloudParams = NonNullable<RootRoutes['RootCloudScreen']>;

const pages: Readonly<Record<string, CloudParams['screen']>> = {
  '/oauth2/auth': 'CloudOauthAuthScreen',
  '/oauth2/link': 'CloudOauthLinkScreen',
  '/auth-backend/self-service/verification': 'CloudVerificationScreen',
};

/** The page of the cloud account that a link of the cloud opens, with what the link's query holds. */
export function cloudLink(url: string | null, cloudBaseUrl: string): CloudParams | undefined {
  const base = cloudBaseUrl.replace(/\/$/, '');
  if (!base || !url?.startsWith(`${base}/`)) return undefined;
  const { pathname, searchParams } = new URL(url);
  const screen = pages[pathname.slice(new URL(base).pathname.replace(/\/$/, '').length).replace(/\/$/, '')];
  return screen && ({ screen, params: Object.fromEntries(searchParams) } as CloudParams);
}
