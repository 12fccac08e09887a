import type { ReactNode } from 'react';
import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { CompatIcon, type IconKind, observerFC, useDrawnColors, VStack } from '@/design-system';
import type { TextKey } from '@/i18n/TextKey';
import type { UpdateProblem } from '@/pipelines/updates/UpdateProblem';
import { ListItemDeviceIcon } from '@/ui/device-icons/ListItemDeviceButton';
import { testIds } from '@/ui/testIds';
import { MigrationListItemView } from './MigrationListItemView';

interface MigrationDeviceListItemViewProps {
  device: { readonly type: string; readonly nameLabel: string };
  isMigrated: boolean;
  isProcessing: boolean;
  /** It may also wait for an answer of the owner. */
  problem?: UpdateProblem | 'waiting';
  isAnotherMigrationActive: boolean;
  onStart: () => void;
  /** What is being done, shown meanwhile. */
  children?: ReactNode;
}

const { low_battery, error, progress, not_updated } = tk.migration.task;

const problems: { readonly [problem in UpdateProblem | 'waiting']?: TextKey } = {
  waiting: tk.provisioning.returning.waiting,
  noBattery: low_battery,
  lacksSetup: tk.provisioning.configuration_error.title,
};

/** The row of a device that is to be updated. */
export const MigrationDeviceListItemView = observerFC<MigrationDeviceListItemViewProps>(
  'MigrationDeviceListItemView',
  ({
    device: { type, nameLabel },
    isMigrated,
    isProcessing,
    problem,
    isAnotherMigrationActive,
    onStart,
    children,
  }) => {
    const { t } = useTranslation();
    const tokens = useDrawnColors();
    const isError = problem !== undefined;
    const state = isError ? (problems[problem] ?? error) : isProcessing ? progress : not_updated;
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
