import { defaultFeatureFlags, type FeatureFlags } from './FeatureFlags';

/** What stays the same about the build and the phone while the app runs. */
export interface Env {
  /** The edition of the app. */
  variant: string;
  version: string;
  platform: string;
  /** The API level on Android. */
  platformVersion: number;
  isPrerelease: boolean;
  /** In an emulator every network is a demo network. */
  isSimulator: boolean;
  isDev: boolean;
  cloudBaseUrl: string;
  /** Fill in the login form in development. */
  cloudDevUserName: string;
  cloudDevPassword: string;
  feedback: { token: string };
  /** Keys for new networks, in place of random ones. */
  debugNetkey?: string;
  debugAppkey?: string;
  featureFlags: FeatureFlags;
}

export const defaultEnv: Env = {
  variant: 'linvo',
  version: '1.0.0',
  platform: 'ios',
  platformVersion: 1,
  isPrerelease: false,
  isSimulator: false,
  isDev: false,
  cloudBaseUrl: 'OVERRIDE IN ENV_COMPUTED',
  cloudDevUserName: '',
  cloudDevPassword: '',
  feedback: { token: 'OVERRIDE IN ENV_COMPUTED' },
  featureFlags: defaultFeatureFlags,
};

export { defaultEnv as env };
