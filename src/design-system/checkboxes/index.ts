export { Checkbox } from './Checkbox';
export { CheckboxItem } from './CheckboxItem';
