/*
 * Three ready-made buttons for the control of a light, leading to its colour temperature, its
 * colour and the run through all colours. Each fills in a translated label and an icon of the
 * shared size, then spreads the caller's props last, so that whatever a caller passes wins over
 * the preset.
 */
import { useTranslation } from '@/core/translation/translations';
import { useDrawnColors, useTheme } from '@/design-system';
import { tk } from '@/i18n/tk';
import { DeviceTypeIcon } from '../device-icons/DeviceTypeIcon';
import {
  ActionSelectionButton,
  type ActionSelectionButtonProps,
} from '../settings-header/ActionSelectionButton';
import { CircleIcon } from '../settings-header/CircleIcon';
import { ICON_SIZE } from './controlConstants';

/**
 * Nothing is required, because label and icon have presets below. A key passed as undefined still
 * replaces its preset, since the spread copies it.
 */
type LightActionProps = Partial<ActionSelectionButtonProps>;

/** Leads to the colour temperature of a light. */
export const ActionSelectionButtonTunable = (props: LightActionProps) => (
  <ActionSelectionButton
    label={useTranslation().t(tk.device_settings.temperature)}
    icon={<DeviceTypeIcon deviceType="com.orvanta.led.multiwhite.spot" size={ICON_SIZE} />}
    {...props}
  />
);

/** Leads to the colour of a light. */
export const ActionSelectionButtonColor = (props: LightActionProps) => (
  <ActionSelectionButton
    label={useTranslation().t(tk.device.control.color_button)}
    icon={<DeviceTypeIcon deviceType="com.orvanta.led.rgb" size={ICON_SIZE} />}
    {...props}
  />
);

/** Leads to the run through all colours. */
export const ActionSelectionButtonColorRun = (props: LightActionProps) => {
  const { tokens } = useTheme();
  // The hooks called inside this JSX run at every render, even when props replace the label or
  // icon, which keeps their order stable.
  return (
    <ActionSelectionButton
      label={useTranslation().t(tk.device.control.color_run_button)}
      icon={
        <CircleIcon
          icon="ui/magic"
          size={ICON_SIZE}
          // White would vanish on it in light themes.
          iconColor={useDrawnColors()['md.sys.color.on-surface-variant']}
          backgroundColor={tokens['md.custom.color.surface.elevation3']}
        />
      }
      {...props}
    />
  );
};
