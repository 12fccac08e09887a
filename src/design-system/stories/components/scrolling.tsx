/*
 * Shows four kinds of scroll container side by side, each with a line of text about its scroll
 * position. `Screen` creates three shared values and offers them through context. Inside it,
 * `Followed` reads them for the text and hands the container the props from
 * `useSharedScrollViewValueChangeProps`. `Followed` therefore has to be rendered below a `Screen`.
 */
import { type ReactNode, useMemo } from 'react';
import { useDerivedValue, useSharedValue } from 'react-native-reanimated';
import { AnimatedFlashList } from '../../animated/AnimatedFlashList';
import { AnimatedFlatList } from '../../animated/AnimatedFlatList';
import { AnimatedScrollView } from '../../animated/AnimatedScrollView';
import { AnimatedSectionList } from '../../animated/AnimatedSectionList';
import {
  SharedScrollViewValueContext,
  useSharedScrollViewValue,
} from '../../animated/SharedScrollViewValueContext';
import { useSharedScrollViewValueChangeProps } from '../../animated/sharedScrollViewProps';
import { useTheme } from '../../theme/ThemeContext';
import { ReText } from '../../typography/ReText';
import { Typography } from '../../typography/Typography';
import { typographyStyleForVariant } from '../../typography/typographyStyleForVariant';
import { VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

type ChangeProps = ReturnType<typeof useSharedScrollViewValueChangeProps>;

const numbers = Array.from({ length: 40 }, (_, index) => index + 1);
/**
 * The key is for the scroll view, which maps over the numbers itself; the lists call this from
 * `renderItem`.
 */
const row = (number: number) => (
  <Typography key={number} style={{ padding: 8 }}>
    {number}
  </Typography>
);

/** The name of a scroll container with what it tells the rest of its screen. */
function Followed({ name, render }: { name: string; render: (props: ChangeProps) => ReactNode }) {
  const theme = useTheme();
  const { contentOffsetY, contentSizeHeight, scrollViewHeight } = useSharedScrollViewValue();
  // Builds the text from shared values in a worklet, so scrolling can update it without a React
  // render. An offset of 120.4 in a view 96 high with content of 1440 reads `120 + 96 of 1440`.
  const text = useDerivedValue(
    () =>
      `${Math.round(contentOffsetY.get())} + ${Math.round(scrollViewHeight.get())} of ${Math.round(contentSizeHeight.get())}`,
  );
  // The fixed height leaves something to scroll: 40 rows with 16 of vertical padding need at least
  // 640, far more than 96. `render` is called as a plain function, so a hook inside it would count
  // as one of `Followed`.
  return (
    <VStack testID={`followed-${name}`}>
      <Typography variant="titleSmall">{name}</Typography>
      <ReText text={text} style={typographyStyleForVariant(theme, 'bodySmall')} />
      <VStack style={{ height: 96 }}>{render(useSharedScrollViewValueChangeProps())}</VStack>
    </VStack>
  );
}

function Screen({ children }: { children: ReactNode }) {
  const contentOffsetY = useSharedValue(0);
  const contentSizeHeight = useSharedValue(0);
  const scrollViewHeight = useSharedValue(0);
  // Keeps the context value identical between renders, so that consumers are not rendered again
  // for a new but equal object.
  const shared = useMemo(
    () => ({ contentOffsetY, contentSizeHeight, scrollViewHeight }),
    [contentOffsetY, contentSizeHeight, scrollViewHeight],
  );
  return <SharedScrollViewValueContext value={shared}>{children}</SharedScrollViewValueContext>;
}

/**
 * The keys become the headings and test IDs. `String` works as `keyExtractor` because it ignores
 * the index it also receives: item 7 gets the key `7`.
 */
const containers: Readonly<Record<string, (props: ChangeProps) => ReactNode>> = {
  'Scroll view': (props) => <AnimatedScrollView {...props}>{numbers.map(row)}</AnimatedScrollView>,
  'Flat list': (props) => <AnimatedFlatList {...props} data={numbers} renderItem={({ item }) => row(item)} />,
  'Recycling list': (props) => (
    <AnimatedFlashList {...props} data={numbers} renderItem={({ item }) => row(item)} />
  ),
  'Section list': (props) => (
    <AnimatedSectionList
      {...props}
      sections={[{ data: numbers }]}
      renderItem={({ item }) => row(item)}
      keyExtractor={String}
    />
  ),
};

export const scrolling: readonly StoryEntry[] = [
  {
    id: 'scroll-containers',
    title: 'Scroll containers',
    group: 'Scrolling',
    // A `Screen` for each container keeps their values apart; under a shared one, all four texts
    // would read the same three values.
    render: () => (
      <VStack spacing={16}>
        {Object.entries(containers).map(([name, render]) => (
          <Screen key={name}>
            <Followed name={name} render={render} />
          </Screen>
        ))}
      </VStack>
    ),
  },
];
