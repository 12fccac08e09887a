import type { TextKey } from '@/i18n/TextKey';
import { tk } from '@/i18n/tk';
import type { Network } from '@/network/networks/Network';
import type { RouteDescriptor } from '@/ui/navigation/RootRoutes';
import { testIds } from '@/ui/testIds';

export interface PendingMatter {
  title: TextKey;
  description: TextKey;
  button: TextKey;
  testID: string;
  /** Where the matter is settled. */
  page: RouteDescriptor;
}

type KnownNetwork = Pick<Network, 'isMigrationRequired'> & {
  link: Pick<Network['link'], 'isConnected'>;
  deviceStore: Pick<
    Network['deviceStore'],
    'lowBatteryDevices' | 'unfinishedDevices' | 'unconfiguredGateways' | 'configuredGateways'
  >;
};

/** What the owner's cloud account has of the network. */
type KnownAccount = Record<'isAlexaLinked' | 'isCopyOutdated' | 'isCopyFromElsewhere', boolean>;

const { migration, unfinished_device, battery_infobox, unconfigured_gateway, unlinked } = tk.dashboard;
const { title, info, upload, outdated } = tk.cloud.network_state.update;

/** The most pressing thing that waits for the owner of a network; nothing while its devices can't be asked. */
export function pendingMatter(
  network: KnownNetwork,
  { isAlexaLinked, isCopyOutdated, isCopyFromElsewhere }: KnownAccount,
): PendingMatter | undefined {
  if (!network.link.isConnected) return undefined;
  if (network.isMigrationRequired) {
    return { ...migration, testID: testIds.dashboard.migration, page: { name: 'RootMigrationScreen' } };
  }
  const {
    lowBatteryDevices: [emptyDevice],
    unfinishedDevices: [unfinishedDevice],
    unconfiguredGateways: [newGateway],
    configuredGateways: [gateway],
  } = network.deviceStore;
  if (emptyDevice) {
    const { goto: button, ...texts } = battery_infobox;
    const page = { name: 'DeviceScreen', params: { deviceId: emptyDevice.id } } as const;
    return { ...texts, button, testID: testIds.dashboard.battery, page };
  }
  if (unfinishedDevice) {
    const page = { name: 'UnconfiguredDeviceScreen', params: { deviceId: unfinishedDevice.id } } as const;
    return { ...unfinished_device, button: battery_infobox.goto, testID: testIds.dashboard.unfinished, page };
  }
  if (newGateway && !gateway) {
    const params = {
      screen: 'GatewayNetworkConfigurationScreen',
      params: { gatewayId: newGateway.id },
    } as const;
    const page = { name: 'RootGatewayConfigScreen', params } as const;
    return { ...unconfigured_gateway, testID: testIds.dashboard.gateway, page };
  }
  if (isCopyOutdated) {
    const page = { name: 'RootCloudScreen', params: { screen: 'CloudBackupScreen' } } as const;
    const texts = isCopyFromElsewhere
      ? { description: outdated, button: tk.common.continue }
      : { description: info, button: upload };
    return { title, ...texts, testID: testIds.dashboard.backup, page };
  }
  if (gateway && !isAlexaLinked) {
    const page = { name: 'DeviceScreen', params: { deviceId: gateway.id } } as const;
    return { ...unlinked, testID: testIds.dashboard.alexa, page };
  }
  return undefined;
}
