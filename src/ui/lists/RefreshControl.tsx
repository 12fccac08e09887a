import { RefreshControl as PhoneRefreshControl, type RefreshControlProps } from 'react-native';
import { useTheme } from '@/design-system';

/** What a list shows that is pulled down to be read anew. */
export function RefreshControl(props: RefreshControlProps) {
  const { tokens } = useTheme();
  return (
    <PhoneRefreshControl
      colors={[tokens['md.sys.color.inverse-on-surface']]}
      progressBackgroundColor={tokens['md.sys.color.inverse-surface']}
      tintColor={tokens['md.sys.color.on-surface']}
      {...props}
    />
  );
}
