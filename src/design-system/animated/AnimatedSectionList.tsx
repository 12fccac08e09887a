/*
 * A section list that can be animated and scrolls through the gesture handler's scroll view, so
 * that its scrolling can wait for other gestures.
 */
import type { ComponentProps, ReactElement, Ref } from 'react';
import { SectionList, type SectionListProps } from 'react-native';
import { ScrollView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import type { AnimatedListProps } from './AnimatedListProps';
import { useIndicatorStyle } from './useIndicatorStyle';

export interface ThemedSectionListProps<Item, Section> extends SectionListProps<Item, Section> {
  /** Gestures that must have failed before the list scrolls. Pulling to refresh is always one of them. */
  waitFor?: ComponentProps<typeof ScrollView>['requireToFail'];
}

/**
 * `waitFor` is taken out here because it is meant for the inner scroll view, not the list.
 */
function ThemedSectionList<Item, Section>({ waitFor, ...props }: ThemedSectionListProps<Item, Section>) {
  // The props come first, so a caller's `indicatorStyle` or `renderScrollComponent` is replaced by
  // those set here.
  return (
    <SectionList
      {...props}
      indicatorStyle={useIndicatorStyle()}
      renderScrollComponent={(scrollProps) => <ScrollView {...scrollProps} requireToFail={waitFor} />}
    />
  );
}

export const AnimatedSectionList = Animated.createAnimatedComponent(ThemedSectionList) as <Item, Section>(
  props: AnimatedListProps<ThemedSectionListProps<Item, Section>> & { ref?: Ref<SectionList<Item, Section>> },
) => ReactElement;
