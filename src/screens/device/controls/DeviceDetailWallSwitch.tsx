/*
 * Draws the page of a switch with buttons: the quick setup while device.controls asks for it,
 * otherwise a picture of the switch with the target of the chosen button below. The selection, the
 * quick-setup flags and the unsaved changes live on device.controls, which the components here
 * read for themselves instead of passing state to one another. Connecting leads to the selection
 * of a target. Unsaved changes bring up a footer that starts the configuration of all modules and
 * opens the loading screen.
 */
import { View } from 'react-native';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, observerFC, useDrawnColors, VStack } from '@/design-system';
import type { ButtonDevice } from '@/devices/parts/controls/ButtonControls';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { SectionCell, SectionChevron, SettingsSection } from '@/ui/lists/settingsSections';
import { useRootNavigation } from '@/ui/navigation/useRootNavigation';
import { BottomButton } from '@/ui/screen/BottomButton';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useForget } from '@/ui/screen/useForget';
import { useLogger } from '@/ui/screen/useLogger';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useTouchesOfThisPage } from '@/ui/screen/useTouchesOfThisPage';
import { useWithAdminPermissionsCallback } from '@/ui/screen/useWithAdminPermissionsCallback';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { ConfiguredSwitch } from '@/ui/switch-views/ConfiguredSwitch';
import { UnsavedLabel } from '@/ui/switch-views/UnsavedLabel';
import { WallSwitchGroupViewController } from '@/ui/switch-views/WallSwitchGroupViewController';
import { WallSwitchSceneViewController } from '@/ui/switch-views/WallSwitchSceneViewController';
import { testIds } from '@/ui/testIds';
import { DeviceDetailScreen } from '../frame/DeviceDetailScreen';
import { InfoParagraph } from '../frame/InfoParagraph';
import { picturedSwitch } from './picturedSwitch';
import { useFoundTarget } from './useFoundTarget';
import { WallswitchEmptyViewController } from './WallswitchEmptyViewController';

/** Any switch with buttons: its picture, and what the button chosen there does. */
export const DeviceDetailWallSwitch = observerFC<{ device: ButtonDevice }>(
  'DeviceDetailWallSwitch',
  ({ device }) => {
    // The function is handed over without its object, so resetQuickSetup must work without being
    // called on device.controls.
    useForget(device.controls.resetQuickSetup);
    return device.controls.showQuickSetup ? (
      <WallswitchEmptyViewController device={device} />
    ) : (
      <WallSwitchButtonsViewController device={device} />
    );
  },
);

const WallSwitchButtonsViewController = observerFC<{ device: ButtonDevice }>(
  'WallSwitchButtonsVC',
  ({ device }) => {
    // Despite its name useQuickSetup is a value and not a hook. onPressModuleId goes to the
    // picture as it is, so it too must work detached from device.controls.
    const { uiSelectedModuleId, uiHasChanges, useQuickSetup, modules, onPressModuleId } = device.controls;
    // Undefined if no module has the selected id; the target is then passed on as null, just as
    // for a button without one.
    const module = modules.find(({ id }) => id === uiSelectedModuleId);
    useLogger('DeviceDetailWallSwitch').debug('WallSwitch', {
      useQuickSetup,
      uiHasChanges,
      module: uiSelectedModuleId,
    });
    // Changes show at two levels: uiHasChanges brings up the label and the footer for the whole
    // switch, while hasChanges of each module marks its own button. With changes on one button of
    // four, one is marked but the footer still saves for all. useTouchesOfThisPage is a hook
    // although it is called within the markup, so that View must not become conditional.
    return (
      <DeviceDetailScreen
        device={device}
        ScreenFooterComponent={uiHasChanges ? <SaveFooter device={device} /> : false}
      >
        <ScreenScrollView>
          <VStack alignItems="center" paddingVertical={16}>
            <ConfiguredSwitch
              switchDevice={picturedSwitch(device)}
              buttons={modules.map(({ id }) => id)}
              activeButton={uiSelectedModuleId}
              markedButtons={modules.filter(({ hasChanges }) => hasChanges).map(({ id }) => id)}
              onPress={onPressModuleId}
            />
            {uiHasChanges ? (
              <VStack paddingTop={16}>
                <UnsavedLabel />
              </VStack>
            ) : null}
          </VStack>
          <View style={useTouchesOfThisPage()}>
            <ButtonTarget device={device} behaviour={module?.target ?? null} />
          </View>
        </ScreenScrollView>
      </DeviceDetailScreen>
    );
  },
);

interface ButtonTargetProps {
  device: ButtonDevice;
  /**
   * What the module stores, which useFoundTarget still has to resolve to a scene or a group.
   */
  behaviour: DeviceModule['target'];
}

const ButtonTarget = observerFC<ButtonTargetProps>('ButtonTarget', ({ device, behaviour }) => {
  const { t } = useTranslation();
  const target = useFoundTarget(behaviour);
  // A scene is drawn from the object that was found. A group is drawn from the behaviour, but only
  // once its target has been found as well. Anything else leaves the content null, so a behaviour
  // of type 'group' whose target isn't found ends at the row to connect.
  const content =
    target?.type === 'scene' ? (
      <WallSwitchSceneViewController device={device} scene={target.scene} />
    ) : target && behaviour?.type === 'group' ? (
      <WallSwitchGroupViewController device={device} behaviour={behaviour} />
    ) : null;
  if (!content) return <ConnectRow device={device} />;
  return (
    <VStack spacing={8}>
      {content}
      <InfoParagraph>{t(tk.device.remote.reset_channel_replacement)}</InfoParagraph>
    </VStack>
  );
});

const ConnectRow = observerFC<{ device: ButtonDevice }>('ConnectRow', ({ device }) => {
  const { t } = useTranslation();
  const tokens = useDrawnColors();
  const { navigate } = useRootNavigation();
  const isConnected = useIsNetworkConnected() ?? false;
  // The parameters are read from device.controls when the callback runs, so they name the button
  // selected at that time. isForAll follows the quick-setup flag, which lets one choice stand for
  // the whole switch.
  const connect = useMigrationCheck(() =>
    navigate('RootSwitchAndRemoteScreen', {
      screen: 'SwitchTargetSelectionScreen',
      params: {
        deviceId: device.id,
        moduleId: device.controls.uiSelectedModuleId,
        isForAll: device.controls.useQuickSetup,
        showSceneSelection: true,
        showReset: false,
      },
    }),
  );
  return (
    <SettingsSection title={t(tk.common.controls)}>
      <SectionCell
        leftDetail={<CompatIcon kind="ui/add" color={tokens['md.sys.color.primary']} />}
        primary={t(tk.common.connect)}
        rightDetail={<SectionChevron />}
        disabled={!isConnected}
        onPress={() => connect()}
        testID={testIds.device.target.select}
      />
    </SettingsSection>
  );
});

const SaveFooter = observerFC<{ device: ButtonDevice }>('SaveFooter', ({ device }) => {
  const { t } = useTranslation();
  const { navigate } = useRootNavigation();
  // The configuration is started before the loading screen opens. That screen is given just the
  // device id, so it has to find everything else through the device.
  const tell = useMigrationCheck(() => {
    device.controls.onPressStartAllModuleConfiguration();
    navigate('RootSwitchAndRemoteScreen', {
      screen: 'SwitchLoadingScreen',
      params: { deviceId: device.id },
    });
  });
  // Wrapped around the migration check, so a press meets the permission wrapper first and reaches
  // the start of the configuration last.
  const save = useWithAdminPermissionsCallback(tell);
  // An unknown connection state is falsy and disables the button just as being offline does.
  return (
    <BottomButton
      justifyContent="flex-end"
      disabled={!useIsNetworkConnected()}
      testID={testIds.device.saveButton}
      onPress={save}
    >
      {t(tk.common.save)}
    </BottomButton>
  );
});
