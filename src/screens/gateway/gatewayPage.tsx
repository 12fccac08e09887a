import { useRoute } from '@react-navigation/native';
import type { FunctionComponent } from 'react';
import { isIOS, observerFC } from '@/design-system';
import { type DeviceOfKind, isOfKind } from '@/devices/families/DeviceOfKind';
import { ErrorFatalScreenView } from '@/ui/results/ScreenErrorView';
import { useActiveNetwork } from '@/ui/stores/storeHooks';
import type { GatewayFlowRoutes, GatewayRoutes } from './routes';

export interface GatewayPageProps {
  gateway: DeviceOfKind<'gateway'>;
}

/** A page about the gateway that its route names. */
export const gatewayPage = (
  name: keyof GatewayFlowRoutes | keyof GatewayRoutes,
  page: FunctionComponent<GatewayPageProps>,
): FunctionComponent => {
  const Page = observerFC(name, page);
  return observerFC(`${name}Route`, () => {
    const { gatewayId, deviceId = gatewayId } = useRoute().params as {
      gatewayId?: string;
      deviceId?: string;
    };
    const network = useActiveNetwork();
    // While a network is being left, its pages are still there.
    if (!network) return null;
    const device = deviceId ? network.deviceStore.findById(deviceId) : undefined;
    return device && isOfKind(device, 'gateway') ? (
      <Page gateway={device} />
    ) : (
      <ErrorFatalScreenView modal={isIOS} />
    );
  });
};
