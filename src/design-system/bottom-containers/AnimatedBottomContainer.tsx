import type { LayoutChangeEvent } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useScreenConfiguration } from '../screen-configuration/ScreenConfigurationContext';
import { useStripStyle } from '../utilities/phoneBars';
import { isIOS } from '../utilities/platform';
import { AnimatedBlurBottomContainer } from './AnimatedBlurBottomContainer';
import {
  AnimatedScrollAwareBottomContainer,
  type AnimatedScrollAwareBottomContainerProps,
} from './AnimatedScrollAwareBottomContainer';

/**
 * The strip at the end of a screen that holds its footer. The screen's configuration says how high it usually is, and
 * is told when it needs more.
 */
export function AnimatedBottomContainer({ style, ...viewProps }: AnimatedScrollAwareBottomContainerProps) {
  const { bottomContainerHeight, footerGrowth = 0, onFooterGrowth } = useScreenConfiguration();
  const { bottom } = useSafeAreaInsets();
  const height = bottomContainerHeight - footerGrowth;
  const follow = ({ nativeEvent }: LayoutChangeEvent) =>
    onFooterGrowth?.(Math.max(0, Math.round(nativeEvent.layout.height - bottom - height)));
  const Container = isIOS ? AnimatedBlurBottomContainer : AnimatedScrollAwareBottomContainer;
  return <Container style={[useStripStyle(), style, { height }]} onLayout={follow} {...viewProps} />;
}
AnimatedBottomContainer.displayName = 'AnimatedBottomContainer';
