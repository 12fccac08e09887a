/*
 * Fills the general naming screen from a group's draft: the name, the symbol and whether the name
 * is taken are read there, and typing goes back to it. The symbol is chosen elsewhere, through
 * onPressIcon.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { ListItemLeadingButton } from '@/ui/device-icons/ListItemLeadingButton';
import { NamingScreen, type NamingScreenProps } from '@/ui/naming/NamingScreen';
import { RoomIconButton } from '@/ui/naming/RoomIconButton';

/**
 * The input is left out because it is built here from the draft.
 */
interface GroupNameProps extends Omit<NamingScreenProps, 'input'> {
  group: Group;
  onPressIcon: () => void;
}

/** The page on which a group or room gets its name and its symbol. */
export const GroupNameViewController = observerFC<GroupNameProps>(
  'GroupNameVC',
  ({ group, onPressIcon, ...screenProps }) => {
    const { t } = useTranslation();
    const { draft, type } = group;
    // Any type but 'room' gets the texts and the button of a group.
    const [placeholder, Icon] =
      type === 'room'
        ? [tk.room.management.name_placeholder, RoomIconButton]
        : [tk.group_management.name_placeholder, ListItemLeadingButton];
    // The remaining props come last, so an isTaken among them would replace the draft's answer.
    return (
      <NamingScreen
        input={{
          name: draft.uiName,
          onChangeName: draft.onChangeName,
          placeholder: t(placeholder),
          icon: <Icon icon={draft.uiIcon.source} onPress={onPressIcon} accessible={false} />,
          onPressChangeSymbol: onPressIcon,
        }}
        isTaken={!draft.uiHasUniqueName}
        {...screenProps}
      />
    );
  },
);
