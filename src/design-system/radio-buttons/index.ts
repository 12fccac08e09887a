export { RadioButton } from './RadioButton';
export { RadioButtonCircle } from './RadioButtonCircle';
export { RadioButtonCircleTouchable } from './RadioButtonCircleTouchable';
export { RadioButtonGroup } from './RadioButtonGroup';
