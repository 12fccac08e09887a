import type { RefreshControlProps } from 'react-native';
import { RefreshControl as PhoneRefreshControl } from 'react-native-gesture-handler';
import { collapseDistance, isAndroid, useScreenConfiguration, useTheme } from '@/design-system';

/** What a list shows that is pulled down to be read anew. Lists hear of gestures first, and would ignore any other. */
export function RefreshControl(props: RefreshControlProps) {
  const { tokens } = useTheme();
  const { appBarVariant } = useScreenConfiguration();
  return (
    <PhoneRefreshControl
      // iPhones keep clear of the title by themselves.
      progressViewOffset={isAndroid ? collapseDistance(appBarVariant) : 0}
      colors={[tokens['md.sys.color.inverse-on-surface']]}
      progressBackgroundColor={tokens['md.sys.color.inverse-surface']}
      tintColor={tokens['md.sys.color.on-surface']}
      {...props}
    />
  );
}
