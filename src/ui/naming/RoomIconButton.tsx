import { useTheme } from '@/design-system';
import {
  ListItemLeadingButton,
  type ListItemLeadingButtonProps,
} from '../device-icons/ListItemLeadingButton';

/** The symbol of a room that is being named. A press on it chooses another one. */
export function RoomIconButton(
  buttonProps: Pick<ListItemLeadingButtonProps, 'icon' | 'onPress' | 'accessible'>,
) {
  const { tokens } = useTheme();
  return (
    <ListItemLeadingButton
      iconColor={tokens['md.sys.color.on-background']}
      backgroundColor={tokens['md.custom.color.surface.elevation3']}
      {...buttonProps}
    />
  );
}
