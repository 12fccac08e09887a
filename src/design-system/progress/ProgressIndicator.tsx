import { ActivityIndicator } from 'react-native';
import { drawnColors } from '../theme/drawnColors';
import { selectAndroidOrIOS } from '../utilities/platform';
import { withDefaultThemedProps } from '../utilities/withDefaultProps';

/** The phone's own spinner. */
export const ProgressIndicator = withDefaultThemedProps(ActivityIndicator, (theme) => ({
  color: drawnColors(theme)[selectAndroidOrIOS('md.sys.color.primary', 'md.sys.color.on-background')],
}));
ProgressIndicator.displayName = 'ProgressIndicator';
