/*
 * Shows a group as a list row with two separate targets: the row itself calls `onPressGroup`, and
 * the icon button at its left gets the group to switch it. The power state is read while
 * rendering, so the observer redraws the text and the dimming when the group is switched.
 */
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { tk } from '@/i18n/tk';
import type { Group } from '@/network/groups/Group';
import { ToggleIconButtonViewController } from '../device-icons/ToggleIconButtonViewController';
import { CARD_TILE_STYLE } from '../layout/rowLayout';
import { CardListItem, type CardListItemProps } from '../lists/CardListItem';
import { testIds } from '../testIds';

export interface GroupListItemViewControllerProps extends Partial<CardListItemProps<Group>> {
  group: Group;
  onPressGroup?: (group: Group) => void;
}

/** The row of a group or room, with a button that switches all its lights. */
export const GroupListItemViewController = observerFC<GroupListItemViewControllerProps>(
  'GroupListItemVC',
  ({ group, onPressGroup, primary, ...rowProps }) => {
    const { t } = useTranslation();
    const {
      uiNameLabel,
      output: { isPowerOn },
    } = group;
    // The caller's remaining props are spread last and replace what is set here, such as `testID`,
    // `secondary` or `leftDetail`. Only `primary` is taken out before, so that a missing one falls
    // back to the group's name.
    return (
      <CardListItem
        data={group}
        onPress={onPressGroup}
        testID={testIds.group.listItem}
        primary={primary ?? uiNameLabel}
        secondary={t(tk.group.settings_controls[isPowerOn ? 'on' : 'off'])}
        inactive={!isPowerOn}
        leftDetail={
          <ToggleIconButtonViewController
            item={group}
            aria-label={uiNameLabel}
            style={CARD_TILE_STYLE}
            testID={testIds.group.control}
          />
        }
        {...rowProps}
      />
    );
  },
);
