import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, HStack, isIOS, ListItemIcon, MaterialListItem, useTheme } from '@/design-system';
import { testIds } from '@/ui/testIds';

interface NewRoomButtonProps {
  title?: string;
  onPress: () => void;
}

/** Stands below a list of rooms. */
export function NewRoomButton({ title, onPress }: NewRoomButtonProps) {
  const { t } = useTranslation();
  const { spacing } = useTheme();
  const label = title ?? t(tk.room.management.create);
  return isIOS ? (
    <HStack padding={spacing(2)}>
      <Button icon="ui/add" testID={testIds.room.add} onPress={onPress}>
        {label}
      </Button>
    </HStack>
  ) : (
    <MaterialListItem
      primary={label}
      leftDetail={<ListItemIcon kind="ui/add" size={24} selected />}
      testID={testIds.room.add}
      onPress={onPress}
    />
  );
}
