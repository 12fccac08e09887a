/*
 * Platform checks from os.name; selectAndroidOrIOS gives the Android value for any name but ios.
 */
import { os } from '@/platform/os';

export const isIOS = os.name === 'ios';
export const isAndroid = os.name === 'android';

export const selectAndroidOrIOS = <Android, IOS>(android: Android, ios: IOS): Android | IOS =>
  isIOS ? ios : android;
