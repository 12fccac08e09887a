/** Scrolled content with the field that has the focus in sight above the keyboard. */
export { KeyboardAwareScrollView } from 'react-native-keyboard-controller';
