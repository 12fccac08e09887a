import { createViewStyle } from '../utilities/createStyle';
import { HStack, type StackProps } from '../utilities/Stack';
import { shrinking } from '../utilities/shrinking';
import { strictlyEqual } from '../utilities/strictlyEqual';
import { SegmentedButton } from './SegmentedButton';
import { segmentType } from './segmentShape';

export interface SegmentedButtonsProps<Value> extends Omit<StackProps, 'children'> {
  selectable: readonly { label: string; value: Value }[];
  selected?: Value;
  /** Told the value of the pressed segment. */
  onSelect: (value: Value) => void;
  comparator?: (selected: Value | undefined, value: Value) => boolean;
  /** Each step makes the row 4 higher. */
  density?: number;
  /** Marks the chosen segment with a check mark too. */
  withSelectorIcon?: boolean;
  /** Gives each segment the same width. */
  flexItems?: boolean;
}

const sharing = createViewStyle({ flex: 1 });

/** A row of outlined segments of which one is chosen. The owner keeps the choice. */
export function SegmentedButtons<Value>({
  selectable,
  selected,
  onSelect,
  comparator = strictlyEqual,
  density = 0,
  withSelectorIcon = true,
  flexItems = false,
  ...stackProps
}: SegmentedButtonsProps<Value>) {
  return (
    <HStack role="radiogroup" {...stackProps}>
      {selectable.map(({ label, value }, position) => (
        <SegmentedButton
          key={position}
          type={segmentType(position, selectable.length)}
          label={label}
          selected={comparator(selected, value)}
          onPress={() => onSelect(value)}
          density={density}
          withSelectorIcon={withSelectorIcon}
          style={flexItems ? sharing : shrinking}
          role="radio"
          aria-checked={comparator(selected, value)}
        />
      ))}
    </HStack>
  );
}
SegmentedButtons.displayName = 'SegmentedButtons';
