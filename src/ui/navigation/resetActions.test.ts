/*
 * Runs the reset actions through React Navigation's own routers, with nothing rendered, and
 * compares the resulting routes and the selected tab.
 */
import { type CommonActions, type NavigationState, StackRouter, TabRouter } from '@react-navigation/native';
import { expect, test } from 'vitest';
import type { TabRoutes } from '@/screens/home/routes';
import { ResetAction, ResetCurrentStack, ResetSubStack } from './resetActions';

const names = ['Root', 'GroupScreen', 'RootSettingsScreen'];
const options = { routeNames: names, routeParamList: {}, routeGetIdList: {} };
const stack = StackRouter({});
/**
 * Rehydrating adds keys and an index. A stack focuses its last route, here `RootSettingsScreen`.
 */
const before = stack.getRehydratedState(
  { routes: [{ name: 'Root' }, { name: 'RootSettingsScreen' }] },
  options,
);

/**
 * A reset may leave a partial state, so it is rehydrated too. An action that the router doesn't
 * handle yields null and fails here.
 */
const after = (action: CommonActions.Action) =>
  stack.getRehydratedState(stack.getStateForAction(before, action, options)!, options) as NavigationState;

const project = ['TabSetup', 'TabDevices', 'TabGroups', 'TabScenes'];
const user = ['TabDashboard', 'TabGroups', 'TabScenes', 'TabSchedules'];

// Each row holds the wanted tab, the tabs that exist and the one selected. A missing tab falls
// back to the first: `TabDevices` among the user's tabs gives `TabDashboard`.
test.each<[keyof TabRoutes, string[], string]>([
  ['TabDevices', project, 'TabDevices'],
  ['TabDevices', user, 'TabDashboard'],
  ['TabGroups', user, 'TabGroups'],
  ['TabSchedules', project, 'TabSetup'],
])('a reset to %s among %j selects %s', (tab, tabs, selected) => {
  const { routes, index } = after(ResetAction(tab, [{ name: 'GroupScreen', params: { groupId: '1' } }]));
  expect([routes.map(({ name }) => name), index]).toEqual([['Root', 'GroupScreen'], 1]);
  // The reset leaves the tabs' state nested in `Root`; a tab router completes it from the names it
  // knows.
  const home = TabRouter({}).getRehydratedState(routes[0].state as never, { ...options, routeNames: tabs });
  expect(home.routes.map(({ name }) => name)).toEqual(tabs);
  expect(home.routes[home.index].name).toBe(selected);
});

test('a stack is replaced whole, or above its first page', () => {
  const settings = { name: 'RootSettingsScreen' };
  const routes = (action: CommonActions.Action) => after(action).routes.map(({ name }) => name);
  expect(routes(ResetCurrentStack([settings])(before))).toEqual(['RootSettingsScreen']);
  expect(routes(ResetSubStack([settings, settings])(before))).toEqual([
    'Root',
    'RootSettingsScreen',
    'RootSettingsScreen',
  ]);
  // With nothing to put above it, the first page remains alone.
  expect(routes(ResetSubStack([])(before))).toEqual(['Root']);
});
