/** The form of the gesture library keeps a press on the switch from also pressing the row below it. */
export { Switch as PhoneSwitch } from 'react-native-gesture-handler';
