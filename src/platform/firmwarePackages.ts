import { File, Paths } from 'expo-file-system';
import memoize from 'lodash/memoize';

/** Whether the app has brought a firmware package with it. Those who build it for a phone may have none. */
export const hasFirmwarePackage = memoize(
  (fileName: string): boolean => new File(Paths.bundle, fileName).exists,
);
