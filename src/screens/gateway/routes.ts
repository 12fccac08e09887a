import type { CertificateSlot } from '@/devices/families/gateway/certificateSlots';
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
  GatewayMqttUploadLoadingScreen: { deviceId: string; slot: CertificateSlot };
  RootGatewayConfigScreen: FlowParams<GatewayFlowRoutes>;
};

const gatewayFlowPages: Pages<GatewayFlowRoutes> = {
  GatewayNetworkConfigurationScreen: { load: () => import('./GatewayNetworkConfigurationScreen') },
  GatewayConfiguringScreen: { load: () => import('./GatewayConfiguringScreen') },
  GatewayCloudConnectionScreen: { load: () => import('./GatewayCloudConnectionScreen') },
  GatewayWifiConnectionScreen: { load: () => import('./GatewayWifiConnectionScreen') },
  GatewayWifiCustomScreen: { load: () => import('./wifiInputs') },
  GatewayWifiPasswordScreen: { load: () => import('./wifiInputs') },
  GatewayWifiSelectionScreen: { load: () => import('./GatewayWifiSelectionScreen') },
};

export const gatewayPages: Pages<GatewayRoutes> = {
  GatewayMqttSettingsScreen: {
    load: () => import('./mqtt/GatewayMqttSettingsScreen'),
    options: screenOptions.modal,
  },
  GatewayMqttLoadingScreen: {
    load: () => import('./mqtt/GatewayMqttLoadingScreen'),
    options: screenOptions.modal,
  },
  GatewayMqttUploadLoadingScreen: {
    load: () => import('./mqtt/GatewayMqttUploadLoadingScreen'),
    options: screenOptions.modal,
  },
  RootGatewayConfigScreen: {
    component: pageStack(gatewayFlowPages, 'GatewayNetworkConfigurationScreen'),
    options: screenOptions.modal,
  },
};
