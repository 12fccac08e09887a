import { tk } from '@/core/translation';
import { useTranslation } from '@/core/translation/translations';
import { createViewStyle, VStack } from '@/design-system';
import { DashboardSummaryButton } from '@/ui/setup-summary/DashboardSummaryButton';
import { DeviceBar } from '@/ui/setup-summary/DeviceBar';
import { SetupSummaryLabel } from '@/ui/setup-summary/SetupSummaryLabel';

interface SetupSummaryViewProps {
  deviceCount: number;
  roomCount: number;
  /** Of devices, for each category that there is. */
  counts: readonly number[];
  isDone: boolean;
  onPressDetails: () => void;
  onPressFinish: () => void;
}

/** Besides what is between all of them. */
const belowBar = createViewStyle({ marginTop: 8 });

export function SetupSummaryView({
  deviceCount,
  roomCount,
  counts,
  isDone,
  onPressDetails,
  onPressFinish,
}: SetupSummaryViewProps) {
  const { t } = useTranslation();
  return (
    <VStack paddingHorizontal={16} spacing={8}>
      <SetupSummaryLabel deviceCount={deviceCount} roomCount={roomCount} onPressDetails={onPressDetails} />
      <DeviceBar counts={counts} />
      {deviceCount > 0 ? (
        <DashboardSummaryButton
          label={t(tk.dashboard.finish_installation)}
          isDone={isDone}
          style={belowBar}
          onPress={onPressFinish}
        />
      ) : null}
    </VStack>
  );
}
