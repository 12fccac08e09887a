import { observer } from 'mobx-react-lite';
import { Fragment } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Divider, isIOS, useDialogs, useTheme, VStack } from '@/design-system';
import { MainSettingsListItem, SettingsListItemDivider } from '@/ui/lists/SettingsListItem';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { ResetActionNetworkManager } from '@/ui/navigation/resetActions';
import { useOpenDevice } from '@/ui/navigation/useOpenDevice';
import { useRootSettingsNavigation } from '@/ui/navigation/useRootNavigation';
import { useAlert } from '@/ui/screen/useAlert';
import { useShareNetwork } from '@/ui/screen/useShareNetwork';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { SettingsHeader } from '@/ui/settings-header/SettingsHeader';
import { useActiveNetwork, useAppStore, useEnv, useNetworkStore } from '@/ui/stores/storeHooks';
import { type SettingsAction, settingsBlocks } from './settingsBlocks';

export const SettingsViewController = observer(function SettingsViewController() {
  const { t } = useTranslation();
  const { tokens, spacing } = useTheme();
  const { navigate, goBack, dispatch } = useRootSettingsNavigation();
  const alert = useAlert();
  const dialogs = useDialogs();
  const openDevice = useOpenDevice();
  const share = useShareNetwork();
  const { isDemoModusAvailable } = useEnv().featureFlags;
  const appStore = useAppStore();
  const networkStore = useNetworkStore();
  const network = useActiveNetwork();
  const { appMode } = appStore;
  const isLocked = !networkStore.adminStore.isAdminUser;
  const gateway = network?.deviceStore.configuredGateways[0] ?? network?.deviceStore.unconfiguredGateways[0];

  const switchMode = () => {
    const { setup, control } = tk.settings.mode.switch.to;
    const { title, description } = appMode === 'user' ? setup : control;
    alert({
      title: t(title),
      message: t(description),
      buttons: [
        { text: t(tk.common.cancel), style: 'cancel' },
        { text: t(tk.settings.mode.switch.confirm), onPress: () => appStore.onPressToggle() },
      ],
    });
  };
  const openLock = () => {
    networkStore.adminStore.reset();
    navigate(isLocked ? 'SettingsAdminScreen' : 'SettingsAdminInfoScreen');
  };
  const leaveNetwork = () => {
    networkStore.disconnect();
    dispatch(ResetActionNetworkManager());
  };
  const openExpertSettings = useWithAdminPermissionsCallback(() => navigate('SettingsAdvancedScreen'));
  /** On iPhones a page outside the settings would open below their sheet. */
  const closeSheet = () => {
    if (isIOS) goBack();
  };
  const actions: Record<SettingsAction, () => void> = {
    gateway: () => {
      if (!gateway) return;
      closeSheet();
      openDevice(gateway);
    },
    network: () => navigate('NetworkScreen'),
    expert: () => openExpertSettings(),
    test: () => {
      closeSheet();
      navigate('TestScreen');
    },
    demo: async () => {
      await networkStore.onPressDemoMode();
      navigate('NetworkNamingScreen');
    },
    log: () => navigate('DebugLogScreen'),
    appearance: () => navigate('AppearanceScreen'),
    help: () => navigate('HelpScreen'),
    about: () => navigate('AboutScreen'),
  };

  const blocks = settingsBlocks({
    hasNetwork: network !== null,
    hasGateway: gateway !== undefined,
    isLocked,
    isDebugMode: networkStore.debug.isDebugMode,
    isDemoModusAvailable,
    appMode,
  });
  return (
    <>
      {network ? (
        <>
          <VStack paddingHorizontal={spacing(2)}>
            <SettingsHeader
              name={network.name}
              isLocked={isLocked}
              appMode={appMode}
              isSwitchModeEnabled={dialogs.dialogs.length === 0}
              onPressMode={switchMode}
              onPressLock={openLock}
              onPressShare={() => void share(network.onPressShare)}
              onPressDisconnect={leaveNetwork}
            />
          </VStack>
          <Divider
            style={{ backgroundColor: tokens['md.sys.color.surface-variant'], marginTop: spacing(2) }}
          />
        </>
      ) : null}
      {blocks.map((block, index) => (
        <Fragment key={block[0]!.action}>
          {index > 0 ? <SettingsListItemDivider /> : null}
          <SettingsSection>
            {block.map(({ action, icon, text, testID }) => (
              <MainSettingsListItem
                key={action}
                title={typeof text === 'object' && 'plain' in text ? text.plain : t(text)}
                icon={icon}
                testID={testID}
                onPress={() => actions[action]()}
              />
            ))}
          </SettingsSection>
        </Fragment>
      ))}
    </>
  );
});
