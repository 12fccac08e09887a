/*
 * Draws one key of a number pad, either a digit or the delete icon, and sends its press to the
 * right handler. The symbol decides the label, the colours and the handler, and nothing is stored
 * here. `cellStyle` is exported so that a layout can leave a gap of exactly a key's size.
 */
import { TouchableElevation } from '../elevation/TouchableElevation';
import { CompatIcon } from '../icons/CompatIcon';
import { useTheme } from '../theme/ThemeContext';
import { Typography } from '../typography/Typography';
import { createViewStyle } from '../utilities/createStyle';
import { observerFC } from '../utilities/observerFC';
import type { KeySymbol } from './KeySymbol';

export interface NumberPadCellProps {
  symbol: KeySymbol;
  /** Called with the key's symbol, that of the delete key only without `onPressDelete`. */
  onPress: (symbol: KeySymbol) => void;
  /**
   * Takes the place of `onPress` for the delete key. Digits never call it.
   */
  onPressDelete?: () => void;
  /** What screen readers call the delete key. */
  deleteLabel?: string;
  /** Keys that aren't ignore presses. */
  active?: boolean;
  numberPadCellTestId?: (symbol: KeySymbol) => string;
  /** The key that is drawn in the error colours. */
  errorOn?: KeySymbol;
}

export const cellStyle = createViewStyle({
  width: 100,
  height: 56,
  borderRadius: 100,
  alignItems: 'center',
  justifyContent: 'center',
});

/**
 * Each pair holds the background first, then the colour of the digit or icon on it.
 */
const colors = {
  digit: ['md.sys.color.primary-container', 'md.sys.color.on-primary-container'],
  delete: ['md.sys.color.error-container', 'md.sys.color.on-error-container'],
  digitError: ['md.sys.color.error', 'md.sys.color.on-error'],
  deleteError: ['md.sys.color.error', 'md.sys.color.on-error-container'],
} as const;

export const NumberPadCell = observerFC<NumberPadCellProps>(
  'NumberPad',
  ({ symbol, onPress, onPressDelete, deleteLabel, active, numberPadCellTestId, errorOn }) => {
    const { tokens } = useTheme();
    const isDelete = symbol === 'delete';
    // The key is put together from two parts, so the names in `colors` have to keep this pattern.
    // With `errorOn` '5', the symbol '5' gives `digitError`, while '6' gives `digit` and 'delete'
    // gives `delete`.
    const [background, content] =
      colors[`${isDelete ? 'delete' : 'digit'}${errorOn === symbol ? 'Error' : ''}`];
    return (
      <TouchableElevation
        aria-label={isDelete ? deleteLabel : symbol}
        elevation={0}
        touchElevation={0}
        enabled={active}
        testID={numberPadCellTestId?.(symbol) ?? ''}
        onPress={isDelete && onPressDelete ? onPressDelete : () => onPress(symbol)}
        style={[cellStyle, { backgroundColor: tokens[background] }]}
      >
        {isDelete ? (
          <CompatIcon kind="ui/backspace" color={tokens[content]} />
        ) : (
          <Typography variant="headlineLarge" align="center" style={{ color: tokens[content] }}>
            {symbol}
          </Typography>
        )}
      </TouchableElevation>
    );
  },
);
