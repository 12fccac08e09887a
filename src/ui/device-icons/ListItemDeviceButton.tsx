import type { ReactNode } from 'react';
import { StyleSheet, View, type ViewProps } from 'react-native';
import { useTheme } from '@/design-system';
import { useCustomTokens } from '../color/useCustomTokens';
import { getIconColorForProps, type RowLook, useListItemBorderRadiusStyle } from '../layout/rowLayout';
import { DeviceTypeIcon, type DeviceTypeIconProps } from './DeviceTypeIcon';
import { ListItemLeadingButton, type ListItemLeadingButtonProps } from './ListItemLeadingButton';

interface DeviceIconLook extends Pick<DeviceTypeIconProps, 'deviceType' | 'isConfigured'> {
  variant?: RowLook['variant'];
  iconColor?: string;
  /** Replace what the look gives the icon. */
  iconProps?: DeviceTypeIconProps;
}

interface ListItemDeviceButtonProps<Device>
  extends DeviceIconLook,
    Omit<ListItemLeadingButtonProps<Device>, 'data' | 'icon' | 'children'> {
  device?: Device;
  /** While the device is on. */
  activeBackgroundColor?: string;
  /** Lies below the icon. */
  animatedBackground?: ReactNode;
}

/** The tile of a device. It lights up with the device; only its icon fades when that is off. */
export function ListItemDeviceButton<Device>({
  device,
  deviceType,
  inactive = false,
  variant = 'primary',
  backgroundColor,
  activeBackgroundColor,
  animatedBackground,
  iconColor,
  iconProps,
  isConfigured,
  ...buttonProps
}: ListItemDeviceButtonProps<Device>) {
  const { tokens } = useTheme();
  const custom = useCustomTokens();
  const active =
    variant === 'tertiary'
      ? tokens['md.sys.color.tertiary-container']
      : custom['md.custom.color.background-active'];
  // The rows' own icon colour would vanish on a tile that is lit up.
  const onActive = variant === 'tertiary' ? undefined : tokens['md.ref.palette.neutral10'];
  const off = backgroundColor ?? tokens['md.custom.color.surface.elevation5'];
  return (
    <ListItemLeadingButton
      data={device}
      fixedElevation={5}
      backgroundColor={inactive ? off : (activeBackgroundColor ?? active)}
      {...buttonProps}
    >
      {animatedBackground}
      <ListItemDeviceIcon
        deviceType={deviceType}
        inactive={inactive}
        iconColor={iconColor ?? (inactive ? undefined : onActive)}
        variant={variant}
        iconProps={iconProps}
        isConfigured={isConfigured}
      />
    </ListItemLeadingButton>
  );
}

interface ListItemDeviceIconProps extends DeviceIconLook, Omit<ViewProps, 'children'> {
  inactive?: boolean;
  disabled?: boolean;
}

/** A device's icon with the room that it has in a row. */
export function ListItemDeviceIcon({
  deviceType,
  inactive = false,
  disabled = false,
  iconColor,
  variant = 'primary',
  isConfigured,
  iconProps,
  style,
  ...viewProps
}: ListItemDeviceIconProps) {
  const theme = useTheme();
  const corners = useListItemBorderRadiusStyle();
  return (
    <View style={[corners, styles.room, style]} {...viewProps}>
      <DeviceTypeIcon
        deviceType={deviceType}
        color={getIconColorForProps(theme, { disabled, inactive, iconColor, variant })}
        inactive={inactive}
        isConfigured={isConfigured}
        {...iconProps}
      />
    </View>
  );
}

const styles = StyleSheet.create({ room: { padding: 16 } });
