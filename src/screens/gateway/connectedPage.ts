import type { GatewayFlowRoutes } from './routes';

/** What comes after the gateway is on the internet: its place in the cloud, which takes an account. */
export const connectedPage = (isLoggedIn: boolean) =>
  (isLoggedIn
    ? 'GatewayConfiguringScreen'
    : 'GatewayCloudConnectionScreen') satisfies keyof GatewayFlowRoutes;
