import { type PresetRoutes, presetPages } from '@/screens/presets/routes';
import { type RoomRoutes, roomPages } from '@/screens/rooms/routes';
import type { FlowParams } from '@/ui/navigation/FlowParams';
import type { Pages } from '@/ui/navigation/Pages';
import { pageStack } from '@/ui/navigation/pageStack';
import { screenOptions } from '@/ui/navigation/screenOptions';

type SettingsFlowOwnRoutes = {
  NetworkScreen: undefined;
  NetworkRenamingScreen: undefined;
  NetworkNamingScreen: undefined;
  NetworkRoomSelectionScreen: undefined;
  NetworkRoomNamingScreen: undefined;
  NetworkRoomIconSelectionScreen: undefined;
  NetworkSuccessScreen: undefined;
  NetworkImportLoadingScreen: undefined;
  NetworkProjectExportScreen: undefined;
  QRImportScreen: undefined;
  QRScannerLoadingScreen: undefined;
  SettingsScreen: undefined;
  ChangelogScreen: undefined;
  HelpScreen: undefined;
  AppearanceScreen: undefined;
  AppearanceDeviceDetailsScreen: undefined;
  ThemeScreen: undefined;
  HelpDetailScreen: undefined;
  SettingsPowerManagementScreen: undefined;
  SettingsResetScreen: undefined;
  SettingsOtaScreen: undefined;
  SettingsAdminScreen: undefined;
  SettingsAdminInfoScreen: undefined;
  SettingsAdvancedScreen: undefined;
  SettingsAdvancedConnectionScreen: undefined;
  SettingsNetworkParameterProcessScreen: undefined;
  SettingsPowerManagementProcessScreen: undefined;
  DebugLogScreen: undefined;
  FeedbackScreen: undefined;
  AboutScreen: undefined;
  AboutPrivacyScreen: undefined;
  AboutLegalScreen: undefined;
};

export type SettingsFlowRoutes = SettingsFlowOwnRoutes & PresetRoutes & RoomRoutes;

export type SettingsRoutes = {
  RootSettingsScreen: FlowParams<SettingsFlowRoutes>;
};

const settingsFlowPages: Pages<SettingsFlowOwnRoutes> = {
  NetworkScreen: { load: () => import('../networks/NetworkScreen') },
  NetworkRenamingScreen: { load: () => import('../networks/NetworkRenamingScreen') },
  NetworkNamingScreen: { load: () => import('../networks/creation/NetworkNamingScreen') },
  NetworkRoomSelectionScreen: { load: () => import('../networks/creation/NetworkRoomSelectionScreen') },
  NetworkRoomNamingScreen: { load: () => import('../networks/creation/NetworkRoomNamingScreen') },
  NetworkRoomIconSelectionScreen: {
    load: () => import('../networks/creation/NetworkRoomIconSelectionScreen'),
  },
  NetworkSuccessScreen: { load: () => import('../networks/creation/NetworkSuccessScreen') },
  NetworkImportLoadingScreen: {
    load: () => import('../networks/import/NetworkImportLoadingScreen'),
    options: { gestureEnabled: false },
  },
  NetworkProjectExportScreen: { load: () => import('../networks/import/NetworkProjectExportScreen') },
  QRImportScreen: {
    load: () => import('../networks/import/QRImportScreen'),
    options: { animation: 'none' },
  },
  QRScannerLoadingScreen: {
    load: () => import('../networks/import/QRScannerLoadingScreen'),
    options: { gestureEnabled: false },
  },
  SettingsScreen: { load: () => import('./SettingsScreen') },
  ChangelogScreen: { load: () => import('./about/ChangelogScreen') },
  HelpScreen: { load: () => import('./help/HelpScreen') },
  AppearanceScreen: { load: () => import('./AppearanceScreen') },
  AppearanceDeviceDetailsScreen: { load: () => import('./AppearanceDeviceDetailsScreen') },
  ThemeScreen: { load: () => import('./ThemeScreen') },
  HelpDetailScreen: { load: () => import('./help/HelpDetailScreen') },
  SettingsPowerManagementScreen: { load: () => import('./SettingsPowerManagementScreen') },
  SettingsResetScreen: { load: () => import('./commands/SettingsResetScreen') },
  SettingsOtaScreen: { load: () => import('./commands/SettingsOtaScreen') },
  SettingsAdminScreen: { load: () => import('./admin/SettingsAdminScreen') },
  SettingsAdminInfoScreen: { load: () => import('./admin/SettingsAdminInfoScreen') },
  SettingsAdvancedScreen: { load: () => import('./SettingsAdvancedScreen') },
  SettingsAdvancedConnectionScreen: { load: () => import('./SettingsAdvancedConnectionScreen') },
  SettingsNetworkParameterProcessScreen: { load: () => import('./processScreens') },
  SettingsPowerManagementProcessScreen: { load: () => import('./processScreens') },
  DebugLogScreen: { load: () => import('./DebugLogScreen') },
  FeedbackScreen: { load: () => import('./FeedbackScreen') },
  AboutScreen: { load: () => import('./about/AboutScreen') },
  AboutPrivacyScreen: { load: () => import('./about/AboutPrivacyScreen') },
  AboutLegalScreen: { load: () => import('./about/AboutLegalScreen') },
};

export const settingsPages: Pages<SettingsRoutes> = {
  RootSettingsScreen: {
    component: pageStack({ ...settingsFlowPages, ...presetPages, ...roomPages }, 'SettingsScreen'),
    options: screenOptions.modal,
  },
};
