/*
 * Draws a device as a list row that can't be pressed, with its icon, name and one secondary line.
 * That line is either the error text in the error colour or the count label, never both.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, useDrawnColors } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { ListItemDeviceIcon } from '@/ui/device-icons/ListItemDeviceButton';
import { ListItem, type ListItemProps } from '@/ui/lists/ListItem';

interface RoomDeviceListItemProps extends Partial<ListItemProps> {
  device: Device;
  /** The device doesn't follow the room yet. */
  isError: boolean;
  /**
   * Hidden while isError is set, as the error text takes its place.
   */
  countLabel?: string;
}

/** A device of a room, to look at. */
export const RoomDeviceListItemView = observerFC<RoomDeviceListItemProps>(
  'RoomDeviceListItemView',
  ({ device, isError, countLabel, ...rowProps }) => {
    const { t } = useTranslation();
    const tokens = useDrawnColors();
    // The caller's row props are spread last, so they override the defaults set here, including
    // onPress and secondary. RoomDeviceViewController adds its rightDetail this way.
    return (
      <ListItem
        inactive
        onPress={null}
        style={{ backgroundColor: 'transparent' }}
        leftDetail={
          <ListItemDeviceIcon
            deviceType={device.type}
            iconColor={tokens['md.sys.color.on-surface-variant']}
          />
        }
        primary={device.nameLabel}
        secondary={isError ? t(tk.room.move.error.device_subtitle) : countLabel}
        secondaryProps={isError ? { style: { color: tokens['md.sys.color.error'] } } : undefined}
        {...rowProps}
      />
    );
  },
);
