import { PhoneFrame, type StoryEntry } from '@/design-system';
import type { Group } from '@/network/groups/Group';
import { OtaManager } from '@/pipelines/updates/OtaManager';
import type { OtaTask } from '@/pipelines/updates/OtaTask';
import { IsolatedNavigation } from '@/ui/navigation/IsolatedNavigation';
import { StoryStores } from '@/ui/stories/StoryStores';
import { OTAViewController } from './OTAViewController';

const nothing = () => {};
const Page = () => <OTAViewController onStart={nothing} onDone={nothing} />;

const device = (nameLabel: string, type: string, isBatteryDevice = false) => ({
  id: nameLabel,
  type,
  nameLabel,
  isBatteryDevice,
  firmwareVersion: '4.8.0',
  node: { vendorInfo: { firmwareVersion: '5.1.15' } },
  place: { roomLabel: 'Kitchen' },
});
const lamp = device('Counter', 'com.orvanta.led.white');
const spot = device('Spot', 'com.orvanta.led.rgb.spot');
const remote = device('Remote', 'com.orvanta.remote', true);

const at = (state: OtaTask['state'], more: object = {}): object => ({
  device: lamp,
  state,
  completeReason: 'idle',
  percent: 0.42,
  needsBootloaderUpgrade: true,
  isComplete: state === 'success' || state === 'error',
  onPressRetry: nothing,
  ...more,
});

interface UpdateStoryProps {
  tasks: readonly object[];
  inRoom?: boolean;
  showRemoteChangelog?: boolean;
}

/** Updates as they are at a moment; nothing goes on. */
function UpdateStory({ tasks, inRoom = false, showRemoteChangelog = false }: UpdateStoryProps) {
  const otaManager = new OtaManager();
  otaManager.loadTasks(
    tasks as OtaTask[],
    (inRoom ? { uiNameLabel: 'Kitchen', iconType: 'rooms/kitchen' } : null) as Group,
  );
  return (
    <StoryStores otaStore={{ otaManager, showRemoteChangelog, hideRemoteChangelog: nothing }}>
      <PhoneFrame>
        <IsolatedNavigation pages={[{ name: 'OTAScreen', component: Page }]} />
      </PhoneFrame>
    </StoryStores>
  );
}

const moments: Record<string, readonly [title: string, UpdateStoryProps]> = {
  changelog: ['News about a remote', { tasks: [at('idle', { device: remote })], showRemoteChangelog: true }],
  preview: ['Before an update', { tasks: [at('idle')] }],
  roomPreview: ['Before the updates of a room', { tasks: [at('idle'), at('idle')], inRoom: true }],
  single: ['One device', { tasks: [at('updateFirmware')] }],
  failed: ['One device that can’t be found', { tasks: [at('error', { completeReason: 'notFound' })] }],
  unfinished: [
    'One device that lacks its settings',
    { tasks: [at('error', { completeReason: 'lacksSetup' })] },
  ],
  battery: ['A device with a battery', { tasks: [at('restoreDevice', { device: remote })] }],
  multi: [
    'Several devices',
    {
      tasks: [at('updateBootloader'), at('idle', { device: spot }), at('success', { device: remote })],
      inRoom: true,
    },
  ],
  complete: [
    'Several devices, updated',
    {
      tasks: [at('success'), at('success', { device: spot }), at('error', { device: remote })],
      inRoom: true,
    },
  ],
};

export const updates: readonly StoryEntry[] = Object.entries(moments).map(([id, [title, props]]) => ({
  id: `ota.${id}`,
  title,
  group: 'Firmware updates',
  render: () => <UpdateStory {...props} />,
}));
