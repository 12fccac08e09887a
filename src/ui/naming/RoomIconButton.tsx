import { useTheme } from '@/design-system';
import { ListItemLeadingButton } from '../device-icons/ListItemLeadingButton';

/** The symbol of a room that is being named. A press on it chooses another one. */
export function RoomIconButton({ icon, onPress }: { icon: string; onPress?: () => void }) {
  const { tokens } = useTheme();
  return (
    <ListItemLeadingButton
      icon={icon}
      iconColor={tokens['md.sys.color.on-background']}
      backgroundColor={tokens['md.custom.color.surface.elevation3']}
      onPress={onPress}
    />
  );
}
