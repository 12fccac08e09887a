/*
 * Draws a strip 4 high across the width of its parent, as the background for a moving bar.
 */
import { View, type ViewProps } from 'react-native';
import { useTheme } from '../theme/ThemeContext';
import { createViewStyle } from '../utilities/createStyle';
import { selectAndroidOrIOS } from '../utilities/platform';

/**
 * Bars are shifted past the edges, so `overflow` has to stay hidden to cut them off.
 */
const shape = createViewStyle({
  height: 4,
  borderRadius: selectAndroidOrIOS(0, 4),
  overflow: 'hidden',
  alignSelf: 'stretch',
});

/** What the bar of a progress view moves in. */
export function ProgressTrack({ style, ...viewProps }: ViewProps) {
  const { tokens } = useTheme();
  return (
    <View
      style={[shape, { backgroundColor: tokens['md.sys.color.surface-variant'] }, style]}
      {...viewProps}
    />
  );
}
