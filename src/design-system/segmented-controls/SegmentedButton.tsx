/*
 * Fills a segment's container with optional icons and a label of one line. `selected` is taken out
 * of the props because it is needed twice: here for the colour of the content, and in the
 * container for the fill. The remaining props pass through to the container.
 */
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
  const { spacing, tokens } = useTheme();
  // Icons and label share this colour, which has to suit the fill that the container sets for the
  // same state. While selected, the check mark stands before the segment's own icon and doesn't
  // replace it.
  const color = tokens[selected ? 'md.sys.color.on-secondary-container' : 'md.sys.color.on-surface'];
  return (
    <SegmentedButtonContainer selected={selected} {...containerProps}>
      <HStack alignItems="center" spacing={spacing(1)} style={withinParent}>
        {withSelectorIcon && selected ? <CompatIcon kind="ui/done" color={color} /> : null}
        {icon ? <CompatIcon kind={icon} color={color} /> : null}
        <Typography numberOfLines={1} style={[shrinking, { color }]}>
          {label}
        </Typography>
      </HStack>
    </SegmentedButtonContainer>
  );
}
SegmentedButton.displayName = 'SegmentedButton';
