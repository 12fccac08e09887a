import type { ComponentProps, ReactNode } from 'react';
import { IndeterminateProgressBar, isIOS } from '@/design-system';
import { NetworkToastViewController } from '@/ui/feedback/NetworkToastViewController';
import { GatewayTitledIllustration } from '@/ui/pictures/GatewayIllustration';
import { Screen } from '@/ui/screen/Screen';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';

interface GatewayProgressViewProps {
  title: string;
  info: string;
  state: ComponentProps<typeof GatewayTitledIllustration>['state'];
  ScreenFooterComponent?: ReactNode;
}

/** The gateway is at work, or waits for something. */
export const GatewayProgressView = ({ title, info, state, ...screenProps }: GatewayProgressViewProps) => (
  <Screen title={title} modal={isIOS} ScreenOverlayContent={<NetworkToastViewController />} {...screenProps}>
    <ScreenScrollView>
      <IndeterminateProgressBar />
      <GatewayTitledIllustration state={state} title={info} />
    </ScreenScrollView>
  </Screen>
);
