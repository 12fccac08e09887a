/*
 * Connects React Navigation's tab router to the transparent bar. The builder supplies the state
 * and a descriptor for each route, from which the bar takes its options and pages. A press goes
 * the other way: it is first emitted as an event, and if no listener prevents it and the tab isn't
 * focused yet, an action is dispatched. The router's new state then comes back through a render
 * and moves the focus.
 */
import type { BottomTabNavigationOptions } from '@react-navigation/bottom-tabs';
import {
  CommonActions,
  createNavigatorFactory,
  type DefaultNavigatorOptions,
  type NavigationProp,
  type ParamListBase,
  type TabActionHelpers,
  type TabNavigationState,
  TabRouter,
  type TabRouterOptions,
  type TypedNavigator,
  useNavigationBuilder,
} from '@react-navigation/native';
import { NavigationBarTransparent } from './NavigationBarTransparent';
import type { TabOptions } from './NavigationState';

/** Those of the platform's own bottom tabs may stand among them, so that one declaration serves both. */
export type TransparentTabOptions = Omit<BottomTabNavigationOptions, keyof TabOptions> & Partial<TabOptions>;

/**
 * `canPreventDefault` gives the emitted event its `defaultPrevented` in the types, which the press
 * handler below reads.
 */
type EventMap = { tabPress: { data: undefined; canPreventDefault: true } };
type State = TabNavigationState<ParamListBase>;
type Navigation = NavigationProp<
  ParamListBase,
  string,
  string | undefined,
  State,
  TransparentTabOptions,
  EventMap
>;

type NavigatorProps = DefaultNavigatorOptions<
  ParamListBase,
  string | undefined,
  State,
  TransparentTabOptions,
  EventMap,
  Navigation
> &
  TabRouterOptions & {
    /** Lie under `screenOptions`. */
    defaultScreenOptions?: TransparentTabOptions;
  };

/**
 * Both kinds of options are taken out of the rest, so that the builder gets only the merged ones.
 */
function TransparentTabNavigator({ defaultScreenOptions, screenOptions, ...options }: NavigatorProps) {
  const { state, descriptors, navigation, NavigationContent } = useNavigationBuilder<
    State,
    TabRouterOptions,
    TabActionHelpers<ParamListBase>,
    TransparentTabOptions,
    EventMap
  >(TabRouter, {
    ...options,
    // The later spread wins, so a key in `screenOptions` replaces the same key among the defaults.
    // Either prop may be absent, since spreading undefined adds nothing. Options set on a single
    // screen still go over both.
    screenOptions: (screen) => ({
      ...defaultScreenOptions,
      ...(typeof screenOptions === 'function' ? screenOptions(screen) : screenOptions),
    }),
  });
  return (
    <NavigationContent>
      <NavigationBarTransparent
        navigationState={state}
        getOptions={({ route }) => descriptors[route.key].options as TabOptions}
        renderScene={({ route }) => descriptors[route.key].render()}
        onTabPress={(press) => {
          // The target sends the event to the pressed tab's screen instead of to all screens.
          const event = navigation.emit({
            type: 'tabPress',
            target: press.route.key,
            canPreventDefault: true,
          });
          // Carries a listener's refusal over to the press. This has to happen before the callback
          // returns, because `pressTab` reads the result right after it.
          if (event.defaultPrevented) press.preventDefault();
        }}
        onIndexChange={(index) => {
          const { name, params } = state.routes[index];
          // The target ties the action to this navigator, so that another one with a route of the
          // same name doesn't take it.
          navigation.dispatch({ ...CommonActions.navigate(name, params), target: state.key });
        }}
      />
    </NavigationContent>
  );
}

/**
 * Exists for the types alone: it ties the route names, options and events of the navigator to the
 * component above.
 */
interface TypeBag {
  ParamList: ParamListBase;
  NavigatorID: string | undefined;
  State: State;
  ScreenOptions: TransparentTabOptions;
  EventMap: EventMap;
  NavigationList: Record<string, Navigation>;
  Navigator: typeof TransparentTabNavigator;
}

/** A tab navigator whose bar floats over its pages. */
export const bottomTabTransparentNavigator = (): TypedNavigator<TypeBag> =>
  createNavigatorFactory(TransparentTabNavigator)();
