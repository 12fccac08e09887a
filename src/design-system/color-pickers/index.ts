export { ColorPicker } from './ColorPicker';
export { ColorPickerCircular } from './ColorPickerCircular';
