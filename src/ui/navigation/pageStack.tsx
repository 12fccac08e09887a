import type { ParamListBase } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType, ReactElement } from 'react';
import { View } from 'react-native';
import { createViewStyle, useTheme } from '@/design-system';
import { LatePage } from './LatePage';
import { LatePageView } from './LatePageView';
import { PageAmongOthers } from './PageAmongOthers';
import { PageLock } from './PageLock';
import type { PageForm, Pages } from './Pages';

const filling = createViewStyle({ flex: 1 });

type AnyPage = PageForm &
  ({ component: ComponentType } | { load: () => Promise<Readonly<Record<string, ComponentType>>> });

/** The component that shows a page of a table, whether its code is there or comes late. */
export function pageComponent(name: string, page: AnyPage): ComponentType {
  const Page = contentOf(name, page);
  return () => (
    <PageAmongOthers>
      <Page />
    </PageAmongOthers>
  );
}

function contentOf(name: string, content: AnyPage): ComponentType {
  if ('component' in content) return content.component;
  const page = new LatePage(async () => (await content.load())[name]!);
  return () => <LatePageView page={page} />;
}

/** Each page can be found by its route. */
export const pageLayout = ({ route, children }: { route: { name: string }; children: ReactElement }) => (
  <View testID={`page.${route.name}`} style={filling}>
    <PageLock page={route.name}>{children}</PageLock>
  </View>
);

/** Pages that are stacked one above the other. Each draws its own app bar. */
export function pageStack<Routes extends object>(
  pages: Pages<Routes>,
  firstPage: keyof Routes & string,
): ComponentType<{ firstPage?: keyof Routes & string }> {
  const Stack = createNativeStackNavigator<ParamListBase>();
  const screens = Object.entries<AnyPage>(pages).map(([name, page]) => (
    <Stack.Screen
      key={name}
      name={name}
      component={pageComponent(name, page)}
      options={page.options}
      getId={page.getId}
    />
  ));
  return function PageStack({ firstPage: ownFirstPage = firstPage }) {
    // Clock and battery stand on the pages.
    const statusBarStyle = useTheme().dark ? 'light' : 'dark';
    return (
      <Stack.Navigator
        initialRouteName={ownFirstPage}
        screenOptions={{ headerShown: false, statusBarStyle }}
        screenLayout={pageLayout}
      >
        {screens}
      </Stack.Navigator>
    );
  };
}
