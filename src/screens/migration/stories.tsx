import { PhoneFrame, type StoryEntry, VStack } from '@/design-system';
import { IsolatedNavigation } from '@/ui/navigation/IsolatedNavigation';
import { MigrationDeviceListItemView } from './MigrationDeviceListItemView';
import { MigrationOnboardingScreen } from './MigrationOnboardingScreen';
import { MigrationOtaTaskView } from './MigrationOtaTaskView';

const row = {
  device: { type: 'com.orvanta.led.white', nameLabel: 'Reading lamp' },
  isMigrated: false,
  isProcessing: false,
  isAnotherMigrationActive: false,
  onStart: () => {},
};

const rows = {
  'has new firmware': { isMigrated: true },
  'has new firmware, while another one is updated': { isMigrated: true, isAnotherMigrationActive: true },
  'has failed': { problem: 'other' },
  'has a low battery': { problem: 'noBattery' },
  'lacks its settings': { problem: 'lacksSetup' },
  'is updated': { isProcessing: true },
  'waits for another one': { isAnotherMigrationActive: true },
} as const;

const MigrationDeviceListItemStory = () => (
  <VStack spacing={8}>
    {Object.entries(rows).map(([name, look]) => (
      <MigrationDeviceListItemView key={name} {...row} {...look}>
        <MigrationOtaTaskView title="Preparing the update" isCompleted isProcessing={false} percent={1} />
        <MigrationOtaTaskView title="Updating the device" isCompleted={false} isProcessing percent={0.5} />
        <MigrationOtaTaskView title="Restoring the configuration" isCompleted={false} isProcessing={false} />
      </MigrationDeviceListItemView>
    ))}
  </VStack>
);

const MigrationOnboardingStory = () => (
  <PhoneFrame>
    <IsolatedNavigation pages={[{ name: 'OnboardingScreen', component: MigrationOnboardingScreen }]} />
  </PhoneFrame>
);

const group = 'Migration';

export const migration: readonly StoryEntry[] = [
  {
    id: 'list.migrationDeviceListItem',
    title: 'Devices of a room',
    group,
    render: () => <MigrationDeviceListItemStory />,
  },
  {
    id: 'screens.migrationOnboarding',
    title: 'What is new after it',
    group,
    render: () => <MigrationOnboardingStory />,
  },
];
