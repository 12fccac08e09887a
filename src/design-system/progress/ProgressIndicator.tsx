import { ActivityIndicator, type ActivityIndicatorProps } from 'react-native';
import { useIsSpokenFor } from '../accessibility/controlAccessibility';
import { useScreenConfiguration } from '../screen-configuration/ScreenConfigurationContext';
import { useDrawnColors } from '../theme/drawnColors';
import { selectAndroidOrIOS } from '../utilities/platform';

/** The phone's own spinner. Phones say what it is. Browsers name it after the page, and leave it out in a row. */
export function ProgressIndicator(props: ActivityIndicatorProps) {
  const tokens = useDrawnColors();
  return (
    <ActivityIndicator
      color={tokens[selectAndroidOrIOS('md.sys.color.primary', 'md.sys.color.on-background')]}
      aria-label={useScreenConfiguration().title}
      aria-hidden={useIsSpokenFor()}
      {...props}
    />
  );
}
ProgressIndicator.displayName = 'ProgressIndicator';
