/*
 * Builds a separate navigation tree from a list of pages, which neither reads nor changes the
 * state of a surrounding one.
 */
import { NavigationContainer, NavigationIndependentTree, type ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

interface IsolatedPage {
  /**
   * Also serves as the React key, so each name may occur only once.
   */
  name: string;
  component: ComponentType;
  params?: object;
}

/**
 * Created once, outside the component: a navigator made during rendering would be a new type each
 * time and remount its pages.
 */
const Stack = createNativeStackNavigator<ParamListBase>();

/** Pages alone, apart from the app's own navigation: for stories. The first one shows. */
export const IsolatedNavigation = ({ pages }: { pages: readonly IsolatedPage[] }) => (
  <NavigationIndependentTree>
    <NavigationContainer documentTitle={{ enabled: false }}>
      <Stack.Navigator screenOptions={{ headerShown: false }}>
        {pages.map(({ name, component, params }) => (
          <Stack.Screen key={name} name={name} component={component} initialParams={params} />
        ))}
      </Stack.Navigator>
    </NavigationContainer>
  </NavigationIndependentTree>
);
