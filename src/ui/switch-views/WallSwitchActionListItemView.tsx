import type { IconKind } from '@/design-system';
import { ChoiceCell } from '../lists/ChoiceCell';
import { ListItemIcon } from '../lists/ListItemIcon';

interface WallSwitchActionListItemViewProps {
  name: string;
  icon?: IconKind;
  isActive: boolean;
  onPress: () => void;
  testID?: string;
}

/** One of the actions from which a gesture, a sensor or a schedule gets its own. */
export const WallSwitchActionListItemView = ({
  name,
  icon,
  isActive,
  ...cellProps
}: WallSwitchActionListItemViewProps) => (
  <ChoiceCell
    primary={name}
    leftDetail={icon && <ListItemIcon kind={icon} inactive />}
    isSelected={isActive}
    {...cellProps}
  />
);
