import type { ReactNode } from 'react';
import { AnimatedBottomContainer, HStack, isAndroid, useBottomTabBarHeight, VStack } from '@/design-system';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { Screen, type ScreenProps } from '@/ui/screen/Screen';
import { HeaderButtonsTabsViewController } from './HeaderButtonsTabsViewController';

/** The frame of a tab's page, whose content runs under the tab bar. */
export function TabScreen({
  androidFab,
  children,
  ...screenProps
}: ScreenProps & { androidFab?: ReactNode }) {
  return (
    <Screen
      edges={[]}
      backButton="none"
      variant="large"
      headerRight={<HeaderButtonsTabsViewController />}
      bottomContainerHeight={useBottomTabBarHeight()}
      ScreenOverlayContent={
        <VStack pointerEvents="box-none">
          {isAndroid && androidFab ? <HStack>{androidFab}</HStack> : null}
          <NetworkToastViewController />
        </VStack>
      }
      {...screenProps}
    >
      {children}
      <AnimatedBottomContainer />
    </Screen>
  );
}
