import { observer } from 'mobx-react-lite';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { ListItemLeadingButton } from '@/ui/device-icons/ListItemLeadingButton';
import { NamingScreen, type NamingScreenProps } from '@/ui/naming/NamingScreen';
import { RoomIconButton } from '@/ui/naming/RoomIconButton';
import { useGroupSelection } from '@/ui/stores/storeHooks';

interface GroupNameProps extends Omit<NamingScreenProps, 'input'> {
  onPressIcon: () => void;
}

/** The page on which the selected group or room gets its name and its symbol. */
export const GroupNameViewController = observer(function GroupNameViewController({
  onPressIcon,
  confirm,
  ...screenProps
}: GroupNameProps) {
  const { t } = useTranslation();
  const group = useGroupSelection();
  if (!group) return null;
  const { uiName, uiIcon, uiHasUniqueName, type } = group;
  const [placeholder, Icon] =
    type === 'room'
      ? [tk.room.management.name_placeholder, RoomIconButton]
      : [tk.group_management.name_placeholder, ListItemLeadingButton];
  return (
    <NamingScreen
      input={{
        name: uiName,
        onChangeName: group.onChangeGroupName,
        placeholder: t(placeholder),
        icon: <Icon icon={uiIcon.source} onPress={onPressIcon} />,
        onPressChangeSymbol: onPressIcon,
      }}
      isTaken={!uiHasUniqueName}
      confirm={{ disabled: !uiHasUniqueName || !uiName, ...confirm }}
      {...screenProps}
    />
  );
});
