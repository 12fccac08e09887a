/*
 * Offers a new room in the form that suits the platform: a padded button on iOS, a list row
 * elsewhere. Both share the label, test id and press handler, so callers needn't know which one is
 * shown.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, createViewStyle, HStack, isIOS, useTheme } from '@/design-system';
import { CardListItem } from '@/ui/lists/CardListItem';
import { testIds } from '@/ui/testIds';
import { RoomListItemIcon } from './RoomListItemIcon';

/**
 * Lets what lies behind the card row show through.
 */
const plain = createViewStyle({ backgroundColor: 'transparent' });

interface NewRoomButtonProps {
  /**
   * Replaces the default label when given.
   */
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
    <CardListItem
      primary={label}
      leftDetail={<RoomListItemIcon kind="ui/add" inactive={false} />}
      style={plain}
      testID={testIds.room.add}
      onPress={onPress}
    />
  );
}
