/*
 * Draws the parts of a set-up summary together from fixed numbers, with a details handler that
 * does nothing, and exports them as one story.
 */
import { type StoryEntry, VStack } from '@/design-system';
import { DashboardSummaryButton } from '../setup-summary/DashboardSummaryButton';
import { DeviceBar } from '../setup-summary/DeviceBar';
import { SetupSummaryLabel } from '../setup-summary/SetupSummaryLabel';

/**
 * The figures are independent samples: the bar's counts add up to 18, not to the label's 8.
 */
const DashboardSummaryStory = () => (
  <VStack spacing={8} padding={16}>
    <SetupSummaryLabel deviceCount={8} roomCount={2} onPressDetails={() => {}} />
    <DeviceBar counts={[2, 1, 6, 0, 4, 5]} />
    <DashboardSummaryButton label="Finish installation" isDone={false} />
  </VStack>
);

export const dashboard: readonly StoryEntry[] = [
  {
    id: 'dashboard.dashboardSummary',
    title: 'Summary of a set-up',
    group: 'Dashboard',
    render: () => <DashboardSummaryStory />,
  },
];
