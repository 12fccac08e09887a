import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { isOfKind } from '@/devices/families/DeviceOfKind';
import type { Device } from '@/devices/model/Device';
import { GatewayTitledIllustration } from '@/ui/pictures/GatewayIllustration';
import { ScreenScrollView } from '@/ui/screen/ScreenScrollView';
import { useAppStore } from '@/ui/stores/storeHooks';
import { DeviceDetailScreenWithAppBar } from '../frame/DeviceDetailScreenWithAppBar';
import { GatewayUserScreen } from './GatewayUserScreen';

/** Installers leave the cloud to the owner of the network. */
export const DeviceDetailGateway = observerFC<{ device: Device }>('DeviceDetailGateway', ({ device }) => {
  const { t } = useTranslation();
  return (
    <DeviceDetailScreenWithAppBar device={device}>
      <ScreenScrollView>
        {useAppStore().appMode === 'project' ? (
          <GatewayTitledIllustration state="provisioned" title={t(tk.device_settings.gateway.setup)} />
        ) : (
          isOfKind(device, 'gateway') && <GatewayUserScreen gateway={device} />
        )}
      </ScreenScrollView>
    </DeviceDetailScreenWithAppBar>
  );
});
