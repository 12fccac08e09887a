import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import type { Device } from '@/devices/model/Device';
import { SnackBarWrapped } from '@/ui/feedback/SnackBarWrapped';

/** What to do about a device that doesn't answer. One that isn't set up has a page that says it. */
export const SilentDeviceSnackbar = observerFC<{ device: Device }>(
  'SilentDeviceSnackbar',
  ({ device: { node, reach } }) => {
    const { t } = useTranslation();
    if (!reach.isUnreachable || !node.setupComplete) return null;
    return <SnackBarWrapped label={t(tk.device_settings.controls.unreachable_hint)} lines={6} />;
  },
);
