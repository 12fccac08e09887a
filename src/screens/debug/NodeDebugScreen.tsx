/*
 * The page around the list of a device's elements and models. It adds no scroll view, unlike the
 * other debug pages, because the controller brings a list that scrolls by itself.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS } from '@/design-system';
import { SnackbarViewContainer } from '@/ui/feedback/SnackbarViewContainer';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { Screen } from '@/ui/screen/Screen';
import { NodeDebugViewController } from './NodeDebugViewController';

export const NodeDebugScreen = devicePage('NodeDebugScreen', ({ device }) => {
  const { t } = useTranslation();
  return (
    <Screen
      title={t(tk.device_settings.debug_node.title)}
      variant="center-aligned"
      backButton="close"
      modal={isIOS}
    >
      <SnackbarViewContainer>
        <NodeDebugViewController device={device} />
      </SnackbarViewContainer>
    </Screen>
  );
});
