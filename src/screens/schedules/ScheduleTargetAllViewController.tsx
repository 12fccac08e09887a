/*
 * Shows the row that targets all devices, with any limit that applies to the network's actuators.
 */
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { observerFC } from '@/design-system';
import { useDeviceStore } from '@/ui/stores/storeHooks';
import { testIds } from '@/ui/testIds';
import { TargetListItem } from '../selection/TargetListItem';
import { useLimitText } from './useLimitText';

/** Lets a schedule act on the whole network. */
export const ScheduleTargetAllViewController = observerFC<{ onPress: () => void }>(
  'ScheduleTargetAllVC',
  ({ onPress }) => {
    const { t } = useTranslation();
    // Without a device store the limit is worked out for an empty list. The resulting props are
    // spread last on the row, so they override its title or onPress if they set them.
    const limit = useLimitText(useDeviceStore()?.actuatorDevices ?? []);
    return (
      <TargetListItem
        primary={t(tk.device.target.all_title)}
        testID={testIds.device.target.all}
        onPress={onPress}
        {...limit}
      />
    );
  },
);
