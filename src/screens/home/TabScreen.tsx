import type { ReactNode } from 'react';
import { AnimatedBottomContainer, isAndroid, useBottomTabBarHeight, VStack } from '@/design-system';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { Screen, type ScreenProps } from '@/ui/screen/Screen';
import { FAB_ROOM } from './ButtonFabCompat';
import { HeaderButtonsTabsViewController } from './HeaderButtonsTabsViewController';

/** The frame of a tab's page, whose content runs under the tab bar. */
export function TabScreen({
  androidFab,
  children,
  ...screenProps
}: ScreenProps & { androidFab?: ReactNode }) {
  const fab = isAndroid ? androidFab : null;
  return (
    <Screen
      edges={['left', 'right']}
      backButton="none"
      variant="large"
      headerRight={<HeaderButtonsTabsViewController />}
      bottomContainerHeight={useBottomTabBarHeight()}
      usualOverlayHeight={fab ? FAB_ROOM : 0}
      ScreenOverlayContent={
        <VStack pointerEvents="box-none">
          {fab}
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
