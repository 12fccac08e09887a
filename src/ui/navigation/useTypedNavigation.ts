import { type ParamListBase, useNavigation } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useMemo } from 'react';

/**
 * The navigation of the page that calls it. `navigate` goes back to a page that is open already, in flows too;
 * `push` opens another one.
 */
export function useTypedNavigation<Routes extends ParamListBase>(): NativeStackNavigationProp<Routes> {
  const navigation = useNavigation<NativeStackNavigationProp<ParamListBase>>();
  return useMemo(() => {
    const navigate = (name: string, params?: object, options?: object) =>
      navigation.navigate(name, params && 'screen' in params ? { pop: true, ...params } : params, {
        pop: true,
        ...options,
      });
    // Work may end after its page was left: it must not close the one below.
    const goBack = () => {
      if (navigation.isFocused()) navigation.goBack();
    };
    return { ...navigation, navigate, goBack } as unknown as NativeStackNavigationProp<Routes>;
  }, [navigation]);
}
