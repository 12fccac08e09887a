/*
 * Lays out the keys 1 to 9 in three rows and, on request, a fourth row with 0 and the delete key.
 * The pad keeps no state: it hands the same handlers and settings to every cell, and the cell
 * decides what a press calls. Props that aren't meant for the cells go to the outer stack.
 */
import { View } from 'react-native';
import { createViewStyle } from '../utilities/createStyle';
import { observerFC } from '../utilities/observerFC';
import { selectAndroidOrIOS } from '../utilities/platform';
import { HStack, type StackProps, VStack } from '../utilities/Stack';
import type { KeySymbol } from './KeySymbol';
import { cellStyle, NumberPadCell, type NumberPadCellProps } from './NumberPadCell';

export interface NumberPadProps
  extends Omit<NumberPadCellProps, 'symbol'>,
    Omit<StackProps, 'children' | 'variant'> {
  /** Adds a row with 0 and the delete key. */
  includeZero?: boolean;
}

const digits: readonly KeySymbol[][] = [
  ['1', '2', '3'],
  ['4', '5', '6'],
  ['7', '8', '9'],
];
const rowStyle = createViewStyle({ flexGrow: 0, flexShrink: 1 });
const row = {
  spacing: selectAndroidOrIOS(8, 4),
  paddingHorizontal: selectAndroidOrIOS(0, 8),
  style: rowStyle,
};

export const NumberPad = observerFC<NumberPadProps>(
  'NumberPad',
  ({
    includeZero = false,
    onPress,
    onPressDelete,
    deleteLabel,
    active,
    numberPadCellTestId,
    errorOn,
    ...stackProps
  }) => {
    // Also serves as the callback of `map`, whose further arguments it ignores. Symbols don't
    // repeat, so they can be keys.
    const cell = (symbol: KeySymbol) => (
      <NumberPadCell
        key={symbol}
        symbol={symbol}
        {...{ onPress, onPressDelete, deleteLabel, active, numberPadCellTestId, errorOn }}
      />
    );
    // `stackProps` come last and can replace the defaults. In the last row an empty view of a
    // key's size keeps 0 in the middle column, below 8.
    return (
      <VStack
        alignItems="center"
        justifyContent="flex-start"
        spacing={selectAndroidOrIOS(8, 5)}
        {...stackProps}
      >
        {digits.map((symbols) => (
          <HStack key={symbols[0]} {...row}>
            {symbols.map(cell)}
          </HStack>
        ))}
        {includeZero ? (
          <HStack {...row}>
            <View style={cellStyle} />
            {cell('0')}
            {cell('delete')}
          </HStack>
        ) : null}
      </VStack>
    );
  },
);
