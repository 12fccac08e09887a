/*
 * Renders the leading button of a list row as a switch: a press goes to the item's own output, and
 * the look follows its power state and the connection.
 */
import { observerFC } from '@/design-system';
import { useKeepsPresses } from '../lists/choosingRow';
import { useIsNetworkConnected } from '../stores/storeHooks';
import { ListItemLeadingButton, type ListItemLeadingButtonProps } from './ListItemLeadingButton';

interface ToggleIconButtonViewControllerProps extends ListItemLeadingButtonProps {
  /** A group or room. */
  item: { iconType: string; output: { isPowerOn: boolean; onPressToggleGenericOnOff: () => unknown } };
}

/** Shows whether a group is on, and switches it. */
export const ToggleIconButtonViewController = observerFC<ToggleIconButtonViewControllerProps>(
  'ToggleIconButtonVC',
  ({ item, ...buttonProps }) => {
    // An unknown connection counts as none. Without one the button is disabled and looks off,
    // though aria-checked still follows isPowerOn.
    const isConnected = useIsNetworkConnected() ?? false;
    return (
      <ListItemLeadingButton
        icon={item.iconType}
        enabled={isConnected}
        keepsPresses={useKeepsPresses()}
        inactive={!(item.output.isPowerOn && isConnected)}
        onPress={() => item.output.onPressToggleGenericOnOff()}
        role="switch"
        aria-checked={item.output.isPowerOn}
        {...buttonProps}
      />
    );
  },
);
