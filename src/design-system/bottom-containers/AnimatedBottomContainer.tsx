import { useScreenConfiguration } from '../screen-configuration/ScreenConfigurationContext';
import { isIOS } from '../utilities/platform';
import { AnimatedBlurBottomContainer } from './AnimatedBlurBottomContainer';
import {
  AnimatedScrollAwareBottomContainer,
  type AnimatedScrollAwareBottomContainerProps,
} from './AnimatedScrollAwareBottomContainer';

/** The strip at the end of a screen that holds its footer. The screen's configuration says how high it is. */
export function AnimatedBottomContainer({ style, ...viewProps }: AnimatedScrollAwareBottomContainerProps) {
  const { bottomContainerHeight } = useScreenConfiguration();
  const Container = isIOS ? AnimatedBlurBottomContainer : AnimatedScrollAwareBottomContainer;
  return <Container style={[style, { height: bottomContainerHeight }]} {...viewProps} />;
}
AnimatedBottomContainer.displayName = 'AnimatedBottomContainer';
