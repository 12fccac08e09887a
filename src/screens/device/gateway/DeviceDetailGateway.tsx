/*
 * Shows a gateway's page in one of two forms, depending on the app mode. In project mode it is a
 * static picture saying that the gateway is set up; otherwise it is the owner's page with the
 * cloud state. The snackbar host sits in the overlay of the frame, and the component is wrapped in
 * `withSnackbar`, as the owner's page reports failures through `useSnackbar`.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC, useTheme } from '@/design-system';
import { isOfKind } from '@/devices/families/DeviceOfKind';
import type { Device } from '@/devices/model/Device';
import { SnackbarViewController } from '@/ui/feedback/SnackbarViewContainer';
import { withSnackbar } from '@/ui/feedback/withSnackbar';
import { GatewayTitledIllustration } from '@/ui/pictures/GatewayIllustration';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useAppStore } from '@/ui/stores/storeHooks';
import { DeviceDetailScreenWithAppBar } from '../frame/DeviceDetailScreenWithAppBar';
import { GatewayUserScreen } from './GatewayUserScreen';

/** Installers leave the cloud to the owner of the network. */
export const DeviceDetailGateway = withSnackbar(
  observerFC<{ device: Device }>('DeviceDetailGateway', ({ device }) => {
    const { t } = useTranslation();
    const { spacing } = useTheme();
    // `isOfKind` also narrows the type to what `GatewayUserScreen` accepts. A device of another
    // kind gets an empty scroll view.
    return (
      <DeviceDetailScreenWithAppBar
        device={device}
        ScreenOverlayContent={<SnackbarViewController padding={spacing(1)} />}
      >
        <ScreenScrollView>
          {useAppStore().appMode === 'project' ? (
            <GatewayTitledIllustration state="provisioned" title={t(tk.device_settings.gateway.setup)} />
          ) : (
            isOfKind(device, 'gateway') && <GatewayUserScreen gateway={device} />
          )}
        </ScreenScrollView>
      </DeviceDetailScreenWithAppBar>
    );
  }),
);
