/*
 * Builds three catalogue pages: hint and error boxes, a pager with page dots, and badges. The
 * boxes and badges are plain markup with fixed props. The pager has moving parts: it measures its
 * own width for the pages, and passes the scroll offset and that width to the dots, which need
 * both to tell which page is in view.
 */
import { useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { Badge } from '../../badges/Badge';
import { BadgeContainer } from '../../badges/BadgeContainer';
import { CompatIcon } from '../../icons/CompatIcon';
import { ErrorBox } from '../../information/ErrorBox';
import { ErrorBoxButton } from '../../information/ErrorBoxButton';
import { Indicator } from '../../information/Indicator';
import { InfoBox } from '../../information/InfoBox';
import { InfoBoxButton } from '../../information/InfoBoxButton';
import { Typography } from '../../typography/Typography';
import { HStack, VStack } from '../../utilities/Stack';
import type { StoryEntry } from '../StoryEntry';

/**
 * The texts double as React keys and so must differ. The number of dots follows from the length of
 * this list.
 */
const pages = ['Add your devices', 'Sort them into rooms', 'Let scenes set the mood'];

function Pager() {
  // Zero until the first layout, so the pages have no width before onLayout has reported one.
  const [width, setWidth] = useState(0);
  const offset = useSharedValue(0);
  // Writes the offset to a shared value, so the dots can follow the finger without a React render
  // for each scroll event. With a width of 360, an offset of 720 stands for the third page.
  const follow = useAnimatedScrollHandler({
    onScroll: ({ contentOffset }) => {
      offset.set(contentOffset.x);
    },
  });
  // Runs again when the layout changes, which keeps page width and paging step equal.
  const measure = ({ nativeEvent: { layout } }: LayoutChangeEvent) => setWidth(layout.width);
  // This View is measured in place of the scroll view within it. The two widths agree because it
  // has no horizontal padding or border; adding either would make pages wider than the paging
  // step.
  return (
    <View onLayout={measure} style={{ backgroundColor: '#26292d', borderRadius: 16, overflow: 'hidden' }}>
      <Animated.ScrollView
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        onScroll={follow}
        scrollEventThrottle={16}
      >
        {pages.map((page) => (
          <Typography
            key={page}
            variant="titleLarge"
            align="center"
            style={{ width, paddingTop: 64, paddingBottom: 32, color: 'white' }}
          >
            {page}
          </Typography>
        ))}
      </Animated.ScrollView>
      <Indicator size={pages.length} translationX={offset} windowWidth={width} />
    </View>
  );
}

export const information: readonly StoryEntry[] = [
  {
    id: 'info-box',
    title: 'Hints and errors',
    group: 'Information',
    render: () => (
      <VStack spacing={16}>
        <InfoBox
          title="Battery is low"
          description="Replace the battery of the wall switch soon."
          action1={<InfoBoxButton>Later</InfoBoxButton>}
          action2={<InfoBoxButton>Show device</InfoBoxButton>}
        />
        <InfoBox
          showIcon={false}
          centered
          description="Hold the button for three seconds to reset a device."
        />
        <ErrorBox
          title="Wrong e-mail address or password"
          description="Check both and try again."
          action1={<ErrorBoxButton>Reset password</ErrorBoxButton>}
        />
      </VStack>
    ),
  },
  { id: 'indicator', title: 'Page dots', group: 'Information', render: () => <Pager /> },
  {
    id: 'badges',
    title: 'Badges',
    group: 'Information',
    // The numeric labels put one digit and four digits side by side. The containers wrap an icon,
    // while the first three badges stand alone.
    render: () => (
      <HStack spacing={32} alignItems="center">
        <Badge variant="small" />
        <Badge label={3} />
        <Badge label={1200} />
        <BadgeContainer variant="small">
          <CompatIcon kind="ui/home" />
        </BadgeContainer>
        <BadgeContainer label={12}>
          <CompatIcon kind="ui/settings" />
        </BadgeContainer>
      </HStack>
    ),
  },
];
