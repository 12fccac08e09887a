/*
 * Draws a remote as a set of tabs, one page for each module. Tabs are named by position but titled
 * by module id plus one, so the module with id 0 reads "1". The outer screen gives up its
 * safe-area edges and its network and battery notices, because ChannelPage lays these out for each
 * channel. ChannelPage also provides scroll values and a screen configuration of its own, so the
 * channels don't share a scroll position.
 */
import { type ReactNode, useMemo } from 'react';
import { useSharedValue } from 'react-native-reanimated';
import {
  createViewStyle,
  observerFC,
  SafeAreaViewFixed,
  ScreenConfigurationContext,
  SharedScrollViewValueContext,
  Tab,
  TabNavigator,
  useScreenConfiguration,
  VStack,
} from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { RemoteChannelPlaceholder } from '@/ui/pictures/devicePlaceholders';
import { ScreenOverlay, useOverlayHeight } from '@/ui/screen/ScreenOverlay';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { DEFAULT_FOOTER_HEIGHT } from '@/ui/screen/screenLayout';
import { BatteryDeviceSnackbar } from '../frame/BatteryDeviceSnackbar';
import { DeviceDetailScreen } from '../frame/DeviceDetailScreen';
import { ConnectFooter } from './ConnectFooter';
import { RemoteControls } from './RemoteControls';
import { RemoteTabBar } from './RemoteTabBar';
import { UnsavedChoice } from './UnsavedChoice';
import { useTargetGroup } from './useFoundTarget';

const filling = createViewStyle({ flex: 1 });

/** A remote with a tab for each of its channels. */
export const DeviceDetailRemote = observerFC<{ device: DeviceOfKind<'remote'> }>(
  'DeviceDetailRemote',
  ({ device }) => (
    <DeviceDetailScreen device={device} edges={[]} withNetworkToast={false} withBatteryToast={false}>
      <TabNavigator tabBar={RemoteTabBar}>
        {device.controls.modules.map((module, position) => (
          <Tab.Screen key={module.id} name={String(position)} options={{ title: String(module.id + 1) }}>
            {() => <RemoteChannelViewController module={module} />}
          </Tab.Screen>
        ))}
      </TabNavigator>
    </DeviceDetailScreen>
  ),
);

/**
 * With a group the page carries the battery notice and no footer; without one it has the button to
 * connect and passes a footer height, so that its configuration accounts for the button.
 */
const RemoteChannelViewController = observerFC<{ module: DeviceModule }>('RemoteChannelVC', ({ module }) => {
  const group = useTargetGroup(module.held);
  return group ? (
    <ChannelPage warning={<BatteryDeviceSnackbar device={module.device} />}>
      <ScreenScrollView>
        <UnsavedChoice module={module} />
        <RemoteControls module={module} group={group} />
      </ScreenScrollView>
    </ChannelPage>
  ) : (
    <ChannelPage footerHeight={DEFAULT_FOOTER_HEIGHT}>
      <ScreenScrollView>
        <UnsavedChoice module={module} />
        <RemoteChannelPlaceholder />
      </ScreenScrollView>
      <ConnectFooter module={module} isGuarded />
    </ChannelPage>
  );
});

interface ChannelPageProps {
  /**
   * Only published as bottomContainerHeight, it draws nothing itself. It has to agree with the
   * children: 0, the default, if they bring no footer.
   */
  footerHeight?: number;
  /**
   * Drawn inside the overlay after the network toast, so it is part of what onLayout measures.
   */
  warning?: ReactNode;
  children: ReactNode;
}

/** Each channel scrolls for itself. */
function ChannelPage({ footerHeight = 0, warning, children }: ChannelPageProps) {
  // Shared values keep their identity between renders, so the memoised object below stays the same
  // one and scrolling doesn't rerender those who read the context.
  const contentOffsetY = useSharedValue(0);
  const contentSizeHeight = useSharedValue(0);
  const scrollViewHeight = useSharedValue(0);
  const scroll = useMemo(
    () => ({ contentOffsetY, contentSizeHeight, scrollViewHeight }),
    [contentOffsetY, contentSizeHeight, scrollViewHeight],
  );
  const { overlayHeight, onLayout } = useOverlayHeight();
  // Read from the configuration around the page and copied into the new one, because the inner
  // provider replaces the outer value as a whole.
  const { title } = useScreenConfiguration();
  // Memoised because a new object on every render would rerender all readers of the context, even
  // with the same title and heights.
  const configuration = useMemo(
    () => ({
      title,
      appBarVariant: 'center-aligned' as const,
      bottomContainerHeight: footerHeight,
      overlayHeight,
    }),
    [title, footerHeight, overlayHeight],
  );
  return (
    <SharedScrollViewValueContext value={scroll}>
      <ScreenConfigurationContext value={configuration}>
        <SafeAreaViewFixed edges={['left', 'right']} style={filling}>
          <VStack flex>{children}</VStack>
          <ScreenOverlay onLayout={onLayout}>
            <NetworkToastViewController />
            {warning}
          </ScreenOverlay>
        </SafeAreaViewFixed>
      </ScreenConfigurationContext>
    </SharedScrollViewValueContext>
  );
}
