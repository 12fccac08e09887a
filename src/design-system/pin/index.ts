export { NumberPad } from './NumberPad';
export { cellStyle, NumberPadCell } from './NumberPadCell';
export { SecureInput } from './SecureInput';
