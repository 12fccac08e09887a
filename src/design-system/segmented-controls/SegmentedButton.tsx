import { CompatIcon } from '../icons/CompatIcon';
import type { IconKind } from '../icons/IconKind';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { HStack } from '../utilities/Stack';
import { shrinking, withinParent } from '../utilities/shrinking';
import { SegmentedButtonContainer, type SegmentedButtonContainerProps } from './SegmentedButtonContainer';

export interface SegmentedButtonProps extends Omit<SegmentedButtonContainerProps, 'children'> {
  label: string;
  icon?: IconKind;
  /** Shows a check mark while selected. */
  withSelectorIcon?: boolean;
}

export function SegmentedButton({
  label,
  icon,
  withSelectorIcon = false,
  selected = false,
  ...containerProps
}: SegmentedButtonProps) {
  const { spacing } = useTheme();
  return (
    <SegmentedButtonContainer selected={selected} {...containerProps}>
      <HStack alignItems="center" spacing={spacing(1)} style={withinParent}>
        {withSelectorIcon && selected ? <CompatIcon kind="ui/done" /> : null}
        {icon ? <CompatIcon kind={icon} /> : null}
        <Typography numberOfLines={1} style={shrinking}>
          {label}
        </Typography>
      </HStack>
    </SegmentedButtonContainer>
  );
}
SegmentedButton.displayName = 'SegmentedButton';
