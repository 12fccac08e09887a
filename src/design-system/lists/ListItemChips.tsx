import { ChipSelection, type ChipSelectionProps } from '../chips/ChipSelection';
import { HStack } from '../utilities/Stack';

const noTopPadding = { paddingTop: 0 };

/** A choice of chips under a row that names it. */
export function ListItemChips<Value>({ style, ...selectionProps }: ChipSelectionProps<Value>) {
  return (
    <HStack paddingHorizontal={8} paddingBottom={16} style={style}>
      <ChipSelection {...selectionProps} style={noTopPadding} />
    </HStack>
  );
}
ListItemChips.displayName = 'ListItemChips';
