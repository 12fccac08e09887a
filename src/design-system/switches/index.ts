export { Switch } from './Switch';
export { SwitchAndroid } from './SwitchAndroid';
export { SwitchNative } from './SwitchNative';
