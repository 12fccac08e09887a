export { AnimatedBlurBottomContainer } from './AnimatedBlurBottomContainer';
export { AnimatedBottomContainer } from './AnimatedBottomContainer';
export { AnimatedScrollAwareBottomContainer } from './AnimatedScrollAwareBottomContainer';
