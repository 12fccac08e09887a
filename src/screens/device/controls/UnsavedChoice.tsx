import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { Button, HStack, observerFC } from '@/design-system';
import type { DeviceModule } from '@/devices/parts/controls/DeviceModule';
import { useMigrationCheck } from '@/ui/screen/useMigrationCheck';
import { useIsNetworkConnected } from '@/ui/stores/storeHooks';
import { UnsavedLabel } from '@/ui/switch-views/UnsavedLabel';
import { testIds } from '@/ui/testIds';
import { useFollowConfiguration } from '../../switch-config/useFollowConfiguration';

/** What was chosen for a sensor or a remote that nobody has woken, or that didn't answer, and the way to try again. */
export const UnsavedChoice = observerFC<{ module: DeviceModule | undefined }>(
  'UnsavedChoice',
  ({ module }) => {
    const { t } = useTranslation();
    const follow = useFollowConfiguration();
    const isConnected = useIsNetworkConnected() ?? false;
    const save = useMigrationCheck(() => {
      if (!module) return;
      module.onPressStartConfiguration();
      follow(module);
    });
    if (!module?.hasChanges || module.uiIsProcessing) return null;
    return (
      <HStack alignItems="center" justifyContent="center" spacing={16} paddingVertical={8}>
        <UnsavedLabel />
        <Button
          variant="text"
          disabled={!isConnected}
          testID={testIds.device.saveButton}
          onPress={() => save()}
        >
          {t(tk.common.save)}
        </Button>
      </HStack>
    );
  },
);
