import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

export type GatewayFlowRoutes = {
  GatewayNetworkConfigurationScreen: { gatewayId: string };
  GatewayConfiguringScreen: { gatewayId: string };
  GatewayCloudConnectionScreen: { gatewayId: string };
  GatewayWifiConnectionScreen: { gatewayId: string };
  GatewayWifiCustomScreen: { gatewayId: string };
  GatewayWifiPasswordScreen: { gatewayId: string };
  GatewayWifiSelectionScreen: { gatewayId: string };
};

export type GatewayRoutes = {
  GatewayMqttSettingsScreen: { deviceId: string };
  GatewayMqttLoadingScreen: { deviceId: string };
  GatewayMqttUploadLoadingScreen: { deviceId: string };
  RootGatewayConfigScreen: FlowParams<GatewayFlowRoutes>;
};

const gatewayFlowPages: Pages<GatewayFlowRoutes> = {
  GatewayNetworkConfigurationScreen: {},
  GatewayConfiguringScreen: {},
  GatewayCloudConnectionScreen: {},
  GatewayWifiConnectionScreen: {},
  GatewayWifiCustomScreen: {},
  GatewayWifiPasswordScreen: {},
  GatewayWifiSelectionScreen: {},
};

export const gatewayPages: Pages<GatewayRoutes> = {
  GatewayMqttSettingsScreen: { options: screenOptions.modal },
  GatewayMqttLoadingScreen: { options: screenOptions.modal },
  GatewayMqttUploadLoadingScreen: { options: screenOptions.modal },
  RootGatewayConfigScreen: {
    component: pageStack(gatewayFlowPages, 'GatewayNetworkConfigurationScreen'),
    options: screenOptions.modal,
  },
};
