import { ActivityIndicator } from 'react-native';
import { selectAndroidOrIOS } from '../utilities/platform';
import { withDefaultThemedProps } from '../utilities/withDefaultProps';

/** The phone's own spinner. */
export const ProgressIndicator = withDefaultThemedProps(ActivityIndicator, ({ tokens }) => ({
  color: tokens[selectAndroidOrIOS('md.sys.color.primary', 'md.sys.color.on-background')],
}));
ProgressIndicator.displayName = 'ProgressIndicator';
