import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import type { RouteDescriptor } from '@/ui/navigation/RootRoutes';
import { screenOptions } from '@/ui/navigation/screenOptions';

interface LoginParams {
  /** Where the app goes after a login: these pages above the home tabs. */
  onLoginResetState?: readonly RouteDescriptor[];
}

export type CloudFlowRoutes = {
  CloudInfoScreen: LoginParams | undefined;
  CloudLoginEmailScreen: LoginParams | undefined;
  CloudLoginPasswordScreen: LoginParams | undefined;
  CloudOverviewScreen: undefined;
  CloudRegisterEmailScreen: LoginParams | undefined;
  CloudRegisterPasswordScreen: LoginParams | undefined;
  CloudRegisterTermsScreen: LoginParams | undefined;
  CloudPasswordUpdateScreen: undefined;
  CloudVerificationScreen: { code?: string; flow?: string };
  CloudOauthAuthScreen: Record<string, string>;
  CloudOauthConsentScreen: { client: unknown; consentData: unknown; redirect_uri: string; state: string };
  CloudOauthLinkScreen: { code?: string; state?: string };
  CloudRecoveryScreen: undefined;
  CloudAccountSettingsScreen: undefined;
  CloudBackupScreen: undefined;
  CloudServicesScreen: undefined;
  CloudServiceScreen: { service: unknown };
};

export type CloudRoutes = {
  RootCloudScreen: FlowParams<CloudFlowRoutes>;
};

const cloudFlowPages: Pages<CloudFlowRoutes> = {
  CloudInfoScreen: {},
  CloudLoginEmailScreen: {},
  CloudLoginPasswordScreen: {},
  CloudOverviewScreen: {},
  CloudRegisterEmailScreen: {},
  CloudRegisterPasswordScreen: {},
  CloudRegisterTermsScreen: {},
  CloudPasswordUpdateScreen: {},
  CloudVerificationScreen: {},
  CloudOauthAuthScreen: {},
  CloudOauthConsentScreen: {},
  CloudOauthLinkScreen: {},
  CloudRecoveryScreen: {},
  CloudAccountSettingsScreen: {},
  CloudBackupScreen: {},
  CloudServicesScreen: {},
  CloudServiceScreen: {},
};

export const cloudPages: Pages<CloudRoutes> = {
  RootCloudScreen: { component: pageStack(cloudFlowPages, 'CloudInfoScreen'), options: screenOptions.modal },
};
