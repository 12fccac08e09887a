import { type NavigationState, useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback, useRef } from 'react';
import type { RouteDescriptor } from '@/ui/navigation/RootRoutes';
import { ResetCurrentStack, ResetSubStack } from '@/ui/navigation/resetActions';
import { useCloudStore } from '@/ui/stores/storeHooks';
import { questionOf } from './questionOf';
import type { CloudFlowRoutes } from './routes';

type CloudPage = keyof CloudFlowRoutes;
type State = Readonly<NavigationState>;

const loginSteps: readonly CloudPage[] = [
  'CloudInfoScreen',
  'CloudLoginEmailScreen',
  'CloudLoginPasswordScreen',
  'CloudRegisterEmailScreen',
  'CloudRegisterPasswordScreen',
  'CloudRegisterTermsScreen',
];
const consentSteps: readonly CloudPage[] = ['CloudOauthAuthScreen', 'CloudOauthConsentScreen'];

const without = (pages: readonly CloudPage[], { routes }: State) =>
  routes.filter(({ name }) => !(pages as readonly string[]).includes(name));

/** Leads back to the page that needed the login. Without one, it is the account's first. */
export const afterLogin = (state: State) => {
  const rest = without(loginSteps, state);
  return ResetCurrentStack(rest.length > 0 ? rest : [{ name: 'CloudOverviewScreen' satisfies CloudPage }])(
    state,
  );
};

type Route = State['routes'][number];

/** Another service asks there. */
export const isConsentStep = ({ name }: Pick<Route, 'name'>): boolean =>
  (consentSteps as readonly string[]).includes(name);

/** A question that is answered can't be gone back to. Those of other services wait for their answer. */
export const afterConsent = (state: State, question = questionOf(state.routes.at(-1))) => {
  const rest = state.routes.filter((route) => !isConsentStep(route) || questionOf(route) !== question);
  if (rest.some(isConsentStep)) return ResetCurrentStack(rest)(state);
  const settings: CloudPage = 'CloudAccountSettingsScreen';
  return ResetCurrentStack([...rest.filter(({ name }) => name !== settings), { name: settings }])(state);
};

/** The way on from the last step of a login or a registration: to where it was wanted, if somebody said so. */
export function useLoginEnd(pages: readonly RouteDescriptor[] | undefined): () => void {
  const navigation = useNavigation();
  return useCallback(() => {
    if (pages) navigation.getParent()?.dispatch(ResetSubStack(pages));
    else navigation.dispatch(afterLogin);
  }, [navigation, pages]);
}

/**
 * Takes that way as soon as somebody is logged in, for observers that are of no use to them then: the app may find out
 * late, as when it was offline, or a registration has ended whose page was left. `isBusy` holds it up.
 */
export function useSkipLogin(pages: readonly RouteDescriptor[] | undefined, isBusy = false): void {
  const { isLoggedIn, isFetchingUserInfo } = useCloudStore();
  const goOn = useLoginEnd(pages);
  const isOver = isLoggedIn && !isFetchingUserInfo && !isBusy;
  useFocusEffect(
    useCallback(() => {
      if (isOver) goOn();
    }, [isOver, goOn]),
  );
}

/**
 * For pages that ask the cloud as soon as they come into view, which may lead to the login. Whoever comes back from there
 * without an account would be led there again, so these pages go, too.
 */
export function useLeaveWithoutLogin(): void {
  const { goBack } = useNavigation();
  const cloudStore = useCloudStore();
  const isKnown = useRef(false);
  useFocusEffect(
    useCallback(() => {
      if (isKnown.current && !cloudStore.isLoggedIn) goBack();
      isKnown.current = true;
    }, [cloudStore, goBack]),
  );
}
