import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { SnackbarViewContainer } from '@/ui/feedback/SnackbarViewContainer';
import { Screen } from '@/ui/screen/Screen';
import { useDeviceSelection } from '@/ui/stores/storeHooks';
import { NodeDebugViewController } from './NodeDebugViewController';

export const NodeDebugScreen = observerFC('NodeDebugScreen', () => {
  const { t } = useTranslation();
  const device = useDeviceSelection();
  if (!device) return null;
  return (
    <Screen
      title={t(tk.device_settings.debug_node.title)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
    >
      <SnackbarViewContainer>
        <NodeDebugViewController key={device.id} device={device} />
      </SnackbarViewContainer>
    </Screen>
  );
});
