/*
 * Shows a footer lying over a scrolled list inside a phone frame. Footer creates the scroll values
 * and provides them, with a fixed screen configuration, through two contexts. The list and the
 * animated footer are both rendered below these providers, so they can share the same values.
 */
import { useSharedValue } from 'react-native-reanimated';
import { AnimatedScrollView } from '../../animated/AnimatedScrollView';
import { SharedScrollViewValueContext } from '../../animated/SharedScrollViewValueContext';
import { AnimatedBottomContainer } from '../../bottom-containers/AnimatedBottomContainer';
import { Button } from '../../buttons/Button';
import { ListItem } from '../../lists/ListItem';
import {
  type ScreenConfiguration,
  ScreenConfigurationContext,
} from '../../screen-configuration/ScreenConfigurationContext';
import { useScreenScrollProps } from '../../screen-configuration/useScreenScrollProps';
import type { StoryEntry } from '../StoryEntry';
import { PhoneFrame } from './PhoneFrame';

/**
 * Declared outside the component so that the context value stays the same object on each render.
 */
const configuration: ScreenConfiguration = {
  appBarVariant: 'small',
  bottomContainerHeight: 72,
};

/**
 * A component of its own because a hook reads context from above the component that calls it.
 * Called in Footer, useScreenScrollProps would miss the providers that Footer renders.
 */
function Devices() {
  return (
    <AnimatedScrollView testID="scroll" {...useScreenScrollProps()}>
      {Array.from({ length: 12 }, (_, index) => (
        <ListItem key={index} primary={`Light ${index + 1}`} />
      ))}
    </AnimatedScrollView>
  );
}

function Footer() {
  // The shared values survive renders although the object around them is made anew, and writing to
  // them causes no render.
  const scrollValues = {
    contentOffsetY: useSharedValue(0),
    contentSizeHeight: useSharedValue(0),
    scrollViewHeight: useSharedValue(0),
  };
  return (
    <PhoneFrame>
      <ScreenConfigurationContext value={configuration}>
        <SharedScrollViewValueContext value={scrollValues}>
          <Devices />
          <AnimatedBottomContainer
            testID="footer"
            style={{ paddingLeft: 16, paddingRight: 16, justifyContent: 'center' }}
          >
            <Button variant="filled" flex>
              Add a light
            </Button>
          </AnimatedBottomContainer>
        </SharedScrollViewValueContext>
      </ScreenConfigurationContext>
    </PhoneFrame>
  );
}

export const footers: readonly StoryEntry[] = [
  { id: 'footer', title: 'Footer over a scrolled page', group: 'Bars', render: () => <Footer /> },
];
