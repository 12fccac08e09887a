import type { IconKind } from '@/design-system';
import { CardListItemIcon } from '../lists/CardListItemIcon';
import { ChoiceCell } from '../lists/ChoiceCell';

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
    leftDetail={icon && <CardListItemIcon kind={icon} inactive />}
    isSelected={isActive}
    {...cellProps}
  />
);
