import { testIds } from '../testIds';
import { ChoiceCell } from './ChoiceCell';

interface PowerManagementListItemProps {
  title: string;
  subtitle: string;
  isSelected: boolean;
  /** The choice is on its way to the device. */
  isLoading?: boolean;
  onPress: () => void;
  disabled?: boolean;
}

/** One of the ways in which lights start after a power outage. */
export const PowerManagementListItem = ({
  title,
  subtitle,
  isLoading = false,
  ...choiceProps
}: PowerManagementListItemProps) => (
  <ChoiceCell
    primary={title}
    secondary={subtitle}
    secondaryProps={{ numberOfLines: 3 }}
    loading={isLoading}
    enabled={!isLoading}
    testID={testIds.settings.powerSettings.option}
    {...choiceProps}
  />
);
