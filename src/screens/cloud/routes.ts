/*
 * Declares the pages of the cloud flow with their parameters and says how each is loaded when it
 * is needed. All of them form one inner stack that starts with CloudInfoScreen, and the app's root
 * sees that stack as a single modal page. Both tables are typed by the same route map, so a page
 * has to be entered in the map and in the table.
 */
import type { AccountLinkingInfo } from '@/cloud/client/records';
import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import type { RouteDescriptor } from '@/ui/navigation/RootRoutes';
import { screenOptions } from '@/ui/navigation/screenOptions';
import type { CloudService } from './cloudServices';
import { questionOf } from './questionOf';

/**
 * Each step hands these on to the next. Without them a login leads back to what remains of the
 * stack, or to the overview if nothing does.
 */
interface LoginParams {
  /** Where the app goes after a login: these pages above the home tabs. */
  onLoginResetState?: readonly RouteDescriptor[];
}

export type CloudFlowRoutes = {
  CloudInfoScreen: LoginParams | undefined;
  CloudLoginEmailScreen: LoginParams | undefined;
  CloudLoginPasswordScreen:
    | (LoginParams & {
        /** Somebody was logged in until now, and learns why that isn't so any more. */
        hasSessionEnded?: boolean;
      })
    | undefined;
  CloudOverviewScreen: undefined;
  CloudRegisterEmailScreen: LoginParams | undefined;
  CloudRegisterPasswordScreen: LoginParams | undefined;
  CloudRegisterTermsScreen: LoginParams | undefined;
  CloudPasswordUpdateScreen: undefined;
  CloudVerificationScreen: { code?: string; flow?: string } | undefined;
  CloudOauthAuthScreen: Record<string, string>;
  /**
   * `state` identifies the question: once it is answered, afterConsent removes the consent pages
   * with the same value and keeps those with another.
   */
  CloudOauthConsentScreen: AccountLinkingInfo & { redirect_uri: string; state: string };
  CloudOauthLinkScreen: { code?: string; state?: string };
  CloudRecoveryScreen: undefined;
  CloudAccountSettingsScreen: undefined;
  CloudBackupScreen: undefined;
  CloudServicesScreen: undefined;
  /**
   * The page receives the service as it was when its row was pressed; later changes in the store
   * don't reach this parameter.
   */
  CloudServiceScreen: { service: CloudService };
};

export type CloudRoutes = {
  RootCloudScreen: FlowParams<CloudFlowRoutes>;
};

const cloudFlowPages: Pages<CloudFlowRoutes> = {
  CloudInfoScreen: { load: () => import('./CloudInfoScreen') },
  CloudLoginEmailScreen: { load: () => import('./emailScreens') },
  CloudLoginPasswordScreen: { load: () => import('./CloudLoginPasswordScreen') },
  CloudOverviewScreen: { load: () => import('./CloudOverviewScreen') },
  CloudRegisterEmailScreen: { load: () => import('./emailScreens') },
  CloudRegisterPasswordScreen: { load: () => import('./CloudRegisterPasswordScreen') },
  CloudRegisterTermsScreen: { load: () => import('./CloudRegisterTermsScreen') },
  CloudPasswordUpdateScreen: { load: () => import('./CloudPasswordUpdateScreen') },
  CloudVerificationScreen: { load: () => import('./CloudVerificationScreen') },
  CloudOauthAuthScreen: {
    // The id comes from the `state` parameter, so requests with different values get pages of
    // their own, while a repeated value finds its existing page.
    load: () => import('./CloudOauthAuthScreen'),
    // Several services may ask at the same time.
    getId: questionOf,
  },
  CloudOauthConsentScreen: { load: () => import('./CloudOauthConsentScreen') },
  CloudOauthLinkScreen: { load: () => import('./CloudOauthLinkScreen') },
  CloudRecoveryScreen: { load: () => import('./CloudRecoveryScreen') },
  CloudAccountSettingsScreen: { load: () => import('./CloudAccountSettingsScreen') },
  CloudBackupScreen: {
    // A loader has to return the component under the name of its route, as the other modules do
    // with their exports. This module uses another name, so the result is wrapped.
    load: async () => {
      const { CloudBackupSettingsScreen } = await import('./CloudBackupSettingsScreen');
      return { CloudBackupScreen: CloudBackupSettingsScreen };
    },
  },
  CloudServicesScreen: { load: () => import('./CloudServicesScreen') },
  CloudServiceScreen: { load: () => import('./CloudServiceScreen') },
};

/**
 * Pages outside the flow are reached through this entry, with the inner page given as `screen`.
 */
export const cloudPages: Pages<CloudRoutes> = {
  RootCloudScreen: { component: pageStack(cloudFlowPages, 'CloudInfoScreen'), options: screenOptions.modal },
};
