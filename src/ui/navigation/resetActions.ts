import { CommonActions, type NavigationState, type PartialState } from '@react-navigation/native';
import { Logger } from '@/core/logger/Logger';
import type { TabRoutes } from '@/screens/home/routes';
import type { RouteDescriptor } from './RootRoutes';

type State = Readonly<NavigationState>;
type Routes = PartialState<NavigationState>['routes'];

const logger = new Logger('commonNavigation');

/** Of the routes only the names: what they take may be a secret, as the codes of a login are. */
const logState = ({ routes }: State) =>
  logger.debug(
    'state',
    routes.map(({ name }) => name),
  );

const reset = (routes: Routes) => CommonActions.reset({ routes, index: routes.length - 1 });

/**
 * The home tabs with one of them selected, and these pages above it. If the app's mode doesn't have the tab, the
 * first one is selected.
 */
export const ResetAction = (tab: keyof TabRoutes, pages: readonly RouteDescriptor[] = []) =>
  reset([{ name: 'Root', state: { routes: [{ name: tab }] } }, ...pages]);

/** The list of networks alone. */
export const ResetActionNetworkManager = () => reset([{ name: 'NetworkManagerScreen' }]);

/** The pages that welcome a new user. */
export const ResetActionOnboarding = () => reset([{ name: 'OnboardingScreen' }]);

/** These pages in place of all that the stack holds. */
export const ResetCurrentStack = (pages: readonly { name: string; params?: object }[]) => (state: State) => {
  logState(state);
  return reset([...pages]);
};

/** These pages above the first one of the stack. */
export const ResetSubStack = (pages: readonly { name: string; params?: object }[]) => (state: State) => {
  logState(state);
  return reset([state.routes[0], ...pages] as Routes);
};
