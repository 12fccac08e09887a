import { expect, test } from 'vitest';
import { pendingMatter } from './pendingMatter';

const [first, second, third] = ['a', 'b', 'c'].map((id) => ({ id }));

test.each([
  [{ isConnected: false, isMigrationRequired: true, low: [first] }, undefined, undefined],
  [{ isMigrationRequired: true, low: [first] }, 'RootMigrationScreen', undefined],
  [{ unfinished: [third], low: [first] }, 'DeviceScreen', { deviceId: 'a' }],
  [{ unfinished: [third], unconfigured: [first] }, 'UnconfiguredDeviceScreen', { deviceId: 'c' }],
  [{ low: [second, first], unconfigured: [third] }, 'DeviceScreen', { deviceId: 'b' }],
  [
    { unconfigured: [third] },
    'RootGatewayConfigScreen',
    { screen: 'GatewayNetworkConfigurationScreen', params: { gatewayId: 'c' } },
  ],
  [{ unconfigured: [third], configured: [first] }, 'DeviceScreen', { deviceId: 'a' }],
  [{ unconfigured: [third], isCopyOutdated: true }, 'RootGatewayConfigScreen', expect.anything()],
  [{ configured: [first], isCopyOutdated: true }, 'RootCloudScreen', { screen: 'CloudBackupScreen' }],
  [{ configured: [first], isAlexaLinked: true }, undefined, undefined],
  [{}, undefined, undefined],
])('with %j the dashboard leads to %s', (state, name, params) => {
  const {
    isConnected = true,
    isMigrationRequired = false,
    isAlexaLinked = false,
    isCopyOutdated = false,
    unfinished: unfinishedDevices = [],
    low: lowBatteryDevices = [],
    unconfigured: unconfiguredGateways = [],
    configured: configuredGateways = [],
  } = state as Record<string, never>;
  const deviceStore = { unfinishedDevices, lowBatteryDevices, unconfiguredGateways, configuredGateways };
  const network = { link: { isConnected }, isMigrationRequired, deviceStore };
  const matter = pendingMatter(network, { isAlexaLinked, isCopyOutdated, isCopyFromElsewhere: false });
  expect([matter?.page.name, matter?.page.params]).toEqual([name, params]);
});
