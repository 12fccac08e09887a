/*
 * Offers three ways for a device to start after a power outage and writes the chosen one as soon
 * as it is pressed. The selected option is read from the device, not from the press. With default
 * values chosen, the page can also offer to store the light's current state as the new default.
 * Options and button share one save, so its isSaving covers them both.
 */
import { useState } from 'react';
import { kindOf } from '@/catalogue/deviceTypes';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, observerFC, selectAndroidOrIOS, Typography, useTheme, VStack } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import type { PowerManagementDefault } from '@/mesh/formats/deviceSettings';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { PowerManagementListItem } from '@/ui/lists/PowerManagementListItem';
import { SettingsSection } from '@/ui/lists/settingsSections';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { useSave } from '@/ui/screen/useSave';
import { SettingsPage } from '@/ui/settings/SettingsPage';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';

const texts = tk.power_settings;

/** Lets the user choose how a light starts after a power outage. */
export const DevicePowerSettingsScreen = devicePage('DevicePowerSettingsScreen', ({ device }) => {
  const { t } = useTranslation();
  return (
    <SettingsPage title={t(texts.header)} ScreenOverlayContent={<NetworkToastViewController />}>
      <DevicePowerSettingsViewController device={device} />
    </SettingsPage>
  );
});

const DevicePowerSettingsViewController = observerFC<{ device: Device }>(
  'DevicePowerSettingsVC',
  ({ device }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const isConnected = useIsNetworkConnected();
    const { isSaving, save } = useSave();
    // The option pressed last, undefined until then. It exists to put the loading mark on one
    // option, since isSaving alone can't tell which one is being written.
    const [wanted, setWanted] = useState<PowerManagementDefault>();
    const { powerManagementDefault: chosen, power } = device;
    // Has to stay below the hooks: React needs the same hooks in the same order on every render,
    // and an earlier return would skip some.
    if (!device.isPowerManagementSupported) {
      return (
        <SettingsSection title={t(texts.header)}>
          <Typography variant="labelMedium" style={{ paddingHorizontal: selectAndroidOrIOS(16, 0) }}>
            {t(texts.not_supported)}
          </Typography>
        </SettingsSection>
      );
    }
    // True when default values are chosen but the light's present state isn't the stored default.
    // The text then changes to the update one and the button appears. With 'lastState' chosen it
    // is false whatever the light does, and a wallControllerActuator never gets the offer.
    const hasOtherDefault =
      chosen === 'defaultValues' &&
      !device.output.isDefaultValueCurrentlySet &&
      kindOf(device.type) !== 'wallControllerActuator';
    // Builds one row. It is a plain function and not a component, so it can use the values above
    // directly and must not call hooks. Pressing 'turnOff' while 'lastState' is stored shows
    // loading on 'turnOff', while the selection stays on 'lastState' until the device's value
    // changes.
    const option = (value: PowerManagementDefault, title: string, subtitle: string) => (
      <PowerManagementListItem
        title={title}
        subtitle={subtitle}
        isSelected={chosen === value}
        isLoading={isSaving && wanted === value}
        disabled={!isConnected}
        onPress={() => {
          void save(() => {
            // Set inside the callback, so the mark moves when save runs this write. The promise is
            // returned for save to wait on.
            setWanted(value);
            return power.configureOnPowerUp(value);
          });
        }}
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
            <Button
              variant="filled"
              disabled={isSaving}
              onPress={() => void save(power.saveCurrentAsDefault)}
            >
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
