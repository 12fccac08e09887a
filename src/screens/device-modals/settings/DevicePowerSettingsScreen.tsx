import { kindOf } from '@/catalogue/kindOf';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, isIOS, observerFC, selectAndroidOrIOS, Typography, useTheme, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { PowerManagementListItem } from '@/ui/lists/PowerManagementListItem';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useDeviceSelection, useIsNetworkConnected } from '@/ui/stores/storeHooks';

const texts = tk.power_settings;

/** Lets the user choose how a light starts after a power outage. */
export const DevicePowerSettingsScreen = observerFC('DevicePowerSettingsScreen', () => {
  const { t } = useTranslation();
  const device = useDeviceSelection();
  return (
    <Screen
      variant={selectAndroidOrIOS('medium', 'center-aligned')}
      title={t(texts.header)}
      modal={isIOS}
      ScreenOverlayContent={<NetworkToastViewController />}
    >
      <ScreenScrollView>
        {device ? <DevicePowerSettingsViewController device={device} /> : null}
      </ScreenScrollView>
    </Screen>
  );
});

const DevicePowerSettingsViewController = observerFC<{ device: Device }>(
  'DevicePowerSettingsVC',
  ({ device }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const isConnected = useIsNetworkConnected();
    const { powerManagementDefault: chosen, isConfiguringPower } = device;
    if (!device.isPowerManagementSupported) {
      return (
        <SettingsSection title={t(texts.header)}>
          <Typography variant="labelMedium" style={{ paddingHorizontal: selectAndroidOrIOS(16, 0) }}>
            {t(texts.not_supported)}
          </Typography>
        </SettingsSection>
      );
    }
    const hasOtherDefault =
      chosen === 'defaultValues' &&
      !device.output.isDefaultValueCurrentlySet &&
      kindOf(device.type) !== 'wallControllerActuator';
    const option = (value: PowerManagementDefault, title: string, subtitle: string) => (
      <PowerManagementListItem
        title={title}
        subtitle={subtitle}
        isSelected={chosen === value}
        isLoading={isConfiguringPower && chosen === value}
        disabled={!isConnected}
        onPress={() => void device.power.onPressChangePowerSettings(value)}
      />
    );
    return (
      <SettingsSection title={t(texts.header)}>
        {option(
          'defaultValues',
          t(texts.default.title),
          t(hasOtherDefault ? texts.default.update : texts.default.subtitle),
        )}
        {hasOtherDefault ? (
          <VStack alignItems="flex-start" padding={spacing(2)}>
            <Button variant="filled" onPress={() => void device.power.onPressSetPowerDefaultValue()}>
              {t(texts.default.button_update)}
            </Button>
          </VStack>
        ) : null}
        {option('turnOff', t(texts.turn.off.title), t(texts.turn.off.description))}
        {option('lastState', t(texts.remember.title), t(texts.remember.description))}
      </SettingsSection>
    );
  },
);
