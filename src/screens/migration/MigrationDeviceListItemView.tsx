import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, type IconKind, observerFC, useDrawnColors, VStack } from '@/design-system';
import { ListItemDeviceIcon } from '@/ui/device-icons/ListItemDeviceButton';
import { testIds } from '@/ui/testIds';
import { MigrationListItemView } from './MigrationListItemView';

interface MigrationDeviceListItemViewProps {
  device: { readonly type: string; readonly nameLabel: string };
  isMigrated: boolean;
  isProcessing: boolean;
  isError: boolean;
  isLowBattery: boolean;
  /** It has new firmware, but not everything else yet. */
  lacksSetup?: boolean;
  /** For an answer of the owner. */
  isWaiting?: boolean;
  isAnotherMigrationActive: boolean;
  onStart: () => void;
  /** What is being done, shown meanwhile. */
  children?: ReactNode;
}

/** The row of a device that is to be updated. */
export const MigrationDeviceListItemView = observerFC<MigrationDeviceListItemViewProps>(
  'MigrationDeviceListItemView',
  ({
    device: { type, nameLabel },
    isMigrated,
    isProcessing,
    isError,
    isLowBattery,
    lacksSetup,
    isWaiting,
    isAnotherMigrationActive,
    onStart,
    children,
  }) => {
    const { t } = useTranslation();
    const tokens = useDrawnColors();
    const { low_battery, error, progress, not_updated } = tk.migration.task;
    const { waiting } = tk.provisioning.returning;
    const unfinished = tk.provisioning.configuration_error.title;
    const problem = isWaiting ? waiting : isLowBattery ? low_battery : lacksSetup ? unfinished : error;
    const state = isError ? problem : isProcessing ? progress : not_updated;
    const icon: IconKind = isProcessing ? 'ui/arrowDown' : isError ? 'ui/refresh' : 'ui/upgrade';
    return (
      <VStack>
        <MigrationListItemView
          primary={nameLabel}
          secondary={isMigrated ? undefined : t(state)}
          isMigrated={isMigrated}
          isError={isError}
          isProcessing={isProcessing}
          disabled={isAnotherMigrationActive || isProcessing}
          onPress={onStart}
          testID={testIds.migration.device}
          leftDetail={
            <ListItemDeviceIcon
              deviceType={type}
              inactive
              disabled={isMigrated || isAnotherMigrationActive}
            />
          }
          {...(!isMigrated && {
            rightDetail: <CompatIcon kind={icon} color={tokens['md.sys.color.on-surface-variant']} />,
          })}
          style={isAnotherMigrationActive && { opacity: tokens['md.custom.disabled.content.opacity'] }}
        />
        {isProcessing ? children : null}
      </VStack>
    );
  },
);
