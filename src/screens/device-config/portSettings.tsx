import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, Switch } from '@/design-system';
import type { PortPlan } from '@/devices/box/PortPlan';
import { SectionCell } from '@/ui/lists/settingsSections';

interface PlanProps {
  plan: PortPlan;
}

/** Whether a sensor is plugged in. */
export const SensorPortConfigViewController = observerFC<PlanProps>(
  'SensorPortConfigVC',
  ({ plan: { isSensorEnabled, onToggleSensor } }) => {
    const { t } = useTranslation();
    const { enable, info } = tk.device_config.sensor_port;
    return (
      <SectionCell
        primary={t(enable)}
        secondary={t(info)}
        secondaryProps={{ dynamicLineCount: true }}
        onPress={onToggleSensor}
        rightDetail={<Switch value={isSensorEnabled} onValueChange={onToggleSensor} />}
      />
    );
  },
);

/** Whether an EnOcean switch can be taught in later, which takes much of the storage. */
export const EnoceanConfigViewController = observerFC<PlanProps>(
  'EnoceanConfigVC',
  ({ plan: { isEnoceanConfigurable, isEnoceanEnabledAndConfigurable, onToggleEnocean } }) => {
    const { t } = useTranslation();
    const { title, subtitle } = tk.device_config.enocean.pairing;
    return (
      <SectionCell
        primary={t(title)}
        secondary={t(subtitle)}
        secondaryProps={{ dynamicLineCount: true }}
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
    );
  },
);
