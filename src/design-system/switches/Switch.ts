import { selectAndroidOrIOS } from '../utilities/platform';
import { SwitchAndroid } from './SwitchAndroid';
import { SwitchNative } from './SwitchNative';

/** The switch that belongs to the phone. */
export const Switch = selectAndroidOrIOS(SwitchAndroid, SwitchNative);
