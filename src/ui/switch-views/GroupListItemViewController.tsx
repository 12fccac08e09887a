import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { tk } from '@/i18n/tk';
import type { Group } from '@/network/groups/Group';
import { ListItemLeadingButton } from '../device-icons/ListItemLeadingButton';
import { CARD_TILE_STYLE } from '../layout/rowLayout';
import { CardListItem, type CardListItemProps } from '../lists/CardListItem';
import { useIsNetworkConnected, useIsNetworkConnecting } from '../stores/storeHooks';
import { testIds } from '../testIds';

export interface GroupListItemViewControllerProps extends Partial<CardListItemProps<Group>> {
  group: Group;
  onPressGroup?: (group: Group) => void;
  /** Whether the group can be switched; the row itself takes presses all the same. */
  enabled?: boolean;
}

/** The row of a group or room, with a button that switches all its lights. */
export const GroupListItemViewController = observerFC<GroupListItemViewControllerProps>(
  'GroupListItemVC',
  ({ group, onPressGroup, enabled, primary, ...rowProps }) => {
    const { t } = useTranslation();
    const isConnected = useIsNetworkConnected() ?? false;
    const isSwitchable = enabled ?? isConnected;
    const {
      uiNameLabel,
      output: { isPowerOn },
    } = group;
    return (
      <CardListItem
        data={group}
        onPress={onPressGroup}
        testID={testIds.group.listItem}
        primary={primary ?? uiNameLabel}
        secondary={t(tk.group.settings_controls[isPowerOn ? 'on' : 'off'])}
        inactive={!isPowerOn}
        leftDetail={
          <ListItemLeadingButton
            icon={group.iconType}
            enabled={isSwitchable}
            keepsPresses={useIsNetworkConnecting()}
            inactive={!(isPowerOn && isSwitchable)}
            onPress={() => group.output.onPressToggleGenericOnOff()}
            role="switch"
            aria-label={uiNameLabel}
            aria-checked={isPowerOn}
            style={CARD_TILE_STYLE}
            testID={testIds.group.control}
          />
        }
        {...rowProps}
      />
    );
  },
);
