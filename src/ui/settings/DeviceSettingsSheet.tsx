import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { isIOS, observerFC } from '@/design-system';
import { SettingsCard } from '../layout/SettingsCard';
import { useRootNavigation } from '../navigation/useRootNavigation';
import { KeyboardAwareScreenScrollView } from '../screen/KeyboardAwareScreenScrollView';
import { Screen } from '../screen/Screen';
import { useSave, type Write } from '../screen/useSave';
import { useIsNetworkConnected } from '../stores/storeHooks';
import { testIds } from '../testIds';

interface DeviceSettingsSheetProps {
  title: string;
  /** There is something to save, and the device can be told. */
  canSave?: boolean;
  write: Write;
  children: ReactNode;
}

/** Settings that a device is told together, when the user has chosen them all. What it didn't take stays on the page. */
export const DeviceSettingsSheet = observerFC<DeviceSettingsSheetProps>(
  'DeviceSettingsSheet',
  ({ title, canSave = true, write, children }) => {
    const { t } = useTranslation();
    const isConnected = useIsNetworkConnected() ?? false;
    const { goBack } = useRootNavigation();
    const { isSaving, save } = useSave();
    return (
      <Screen
        variant="center-aligned"
        title={title}
        backButton="close"
        modal={isIOS}
        confirm={{
          label: t(tk.common.save),
          testID: testIds.device.saveButton,
          disabled: !canSave || !isConnected || isSaving,
          loading: isSaving,
          onPress: () => void save(write, goBack),
        }}
      >
        <KeyboardAwareScreenScrollView>
          <SettingsCard>{children}</SettingsCard>
        </KeyboardAwareScreenScrollView>
      </Screen>
    );
  },
);
