import {
  type NavigationProp,
  type ParamListBase,
  StackActions,
  useNavigation,
} from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useMemo } from 'react';

/** Whether a flow is open below the page, which isn't part of it. The home, at the very bottom, is none. */
function isFlowBelow(navigation: NavigationProp<ParamListBase>, flow: string): boolean {
  const { routes, index, routeNames } = navigation.getState();
  if (routeNames.includes(flow))
    return routes[index]?.name !== flow && routes.slice(1, index).some(({ name }) => name === flow);
  const parent = navigation.getParent();
  return parent !== undefined && isFlowBelow(parent, flow);
}

/**
 * The navigation of the page that calls it. `navigate` goes back to a page that is open already, in its own flow too;
 * `push` opens another one. A page of another flow always opens above: whoever comes back from it finds what they were
 * at, and what that flow was at before.
 */
export function useTypedNavigation<Routes extends ParamListBase>(): NativeStackNavigationProp<Routes> {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  return useMemo(() => {
    const navigate = (name: string, params?: object, options?: object) => {
      const isOfFlow = params !== undefined && 'screen' in params;
      if (isOfFlow && isFlowBelow(navigation, name)) navigation.dispatch(StackActions.push(name, params));
      else navigation.navigate(name, isOfFlow ? { pop: true, ...params } : params, { pop: true, ...options });
    };
    // Work may end after its page was left: it must not close the one below.
    const goBack = () => {
      if (navigation.isFocused()) navigation.goBack();
    };
    return { ...navigation, navigate, goBack } as unknown as NativeStackNavigationProp<Routes>;
  }, [navigation]);
}
