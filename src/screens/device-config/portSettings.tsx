import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { InfoBox, Switch, useTheme, VStack } from '@/design-system';
import { observerFC } from '@/design-system/utilities/observerFC';
import type { ConfigurationUIController } from '@/devices/store/ConfigurationUIController';
import { SectionCell, SettingsSection } from '@/ui/lists/settingsSections';

interface PlanProps {
  plan: ConfigurationUIController;
}

/** Whether a sensor is plugged in. */
export const SensorPortConfigViewController = observerFC<PlanProps>(
  'SensorPortConfigVC',
  ({ plan: { isSensorEnabled, onToggleSensor } }) => {
    const { t } = useTranslation();
    const { enable, info } = tk.device_config.sensor_port;
    return (
      <SettingsSection>
        <SectionCell
          primary={t(enable)}
          secondary={t(info)}
          onPress={onToggleSensor}
          rightDetail={<Switch value={isSensorEnabled} onValueChange={onToggleSensor} />}
        />
      </SettingsSection>
    );
  },
);

/** Whether an EnOcean switch can be taught in later, which takes much of the storage. */
export const EnoceanConfigViewController = observerFC<PlanProps>(
  'EnoceanConfigVC',
  ({ plan: { isEnoceanConfigurable, isEnoceanEnabledAndConfigurable, onToggleEnocean } }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    const { pairing, limit } = tk.device_config.enocean;
    return (
      <VStack>
        <SettingsSection>
          <SectionCell
            primary={t(pairing.title)}
            secondary={t(pairing.subtitle)}
            disabled={!isEnoceanConfigurable}
            onPress={onToggleEnocean}
            rightDetail={
              <Switch
                value={isEnoceanEnabledAndConfigurable}
                disabled={!isEnoceanConfigurable}
                onValueChange={onToggleEnocean}
              />
            }
          />
        </SettingsSection>
        {isEnoceanConfigurable ? null : (
          <InfoBox
            detailIcon="ui/information"
            title={t(limit.title)}
            description={t(limit.description)}
            style={{ margin: spacing(2) }}
          />
        )}
      </VStack>
    );
  },
);
