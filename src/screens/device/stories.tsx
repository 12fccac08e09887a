import { action, observable } from 'mobx';
import type { ComponentType } from 'react';
import { observerFC, PhoneFrame, type StoryEntry, Typography } from '@/design-system';
import type { DeviceOfKind } from '@/devices/families/DeviceOfKind';
import type { Device } from '@/devices/model/Device';
import { IsolatedNavigation } from '@/ui/navigation/IsolatedNavigation';
import { StubStores } from '@/ui/stories/StubStores';
import { DeviceDetailLiftTV } from './actuators/DeviceDetailLiftTV';
import { DeviceDetailMotor } from './actuators/DeviceDetailMotor';
import { DeviceDetailPlain } from './DeviceDetailPlain';

const group = 'Devices';

/** An outdated device that only tells what it was asked for. */
const makeDevice = (type: string, name: string) => {
  const device = observable({
    id: type,
    type,
    name,
    nameLabel: name,
    place: { locationLabel: 'Living room', isDeviceRoomPending: false },
    output: { isDeviceOn: false },
    isRealDevice: true,
    needsUpdate: true,
    firmwareVersion: '5.1.0',
    bootloaderVersion: '4.2.4',
    node: { setupComplete: true },
    does: 'rests',
  });
  const does = (what: string) =>
    action(() => {
      device.does = what;
    });
  return Object.assign(device, {
    own: {
      onPressLiftUp: does('goes up'),
      onPressLiftDown: does('goes down'),
      onPressLiftStop: does('rests'),
      onPressActivateMotor: async () => does('runs')(),
    },
  });
};

interface DeviceStoryProps {
  device: ReturnType<typeof makeDevice>;
  Page: ComponentType;
}

const DeviceStory = observerFC<DeviceStoryProps>('DeviceStory', ({ device, Page }) => (
  <StubStores network={{ deviceStore: { nodes: [], devices: [], findById: () => device } }}>
    <PhoneFrame>
      <IsolatedNavigation
        pages={[{ name: 'DeviceScreen', component: Page, params: { deviceId: device.id } }]}
      />
    </PhoneFrame>
    <Typography align="center">{`The device ${device.does}`}</Typography>
  </StubStores>
));

const lift = makeDevice('com.orvanta.tvlift', 'Television');
const Lift = () => <DeviceDetailLiftTV device={lift as unknown as DeviceOfKind<'lift'>} />;
const motor = makeDevice('com.orvanta.motor', 'Wardrobe');
const Wardrobe = () => <DeviceDetailMotor device={motor as unknown as DeviceOfKind<'motor'>} />;

const lamp = makeDevice('com.orvanta.led.white', 'Reading lamp');
const Firmware = () => <DeviceDetailPlain device={lamp as unknown as Device} />;

export const devices: readonly StoryEntry[] = [
  {
    id: 'detailDevice.edit',
    title: 'The firmware of a device',
    group,
    render: () => <DeviceStory device={lamp} Page={Firmware} />,
  },
  {
    id: 'detailDevice.tvLift',
    title: 'A television lift',
    group,
    render: () => <DeviceStory device={lift} Page={Lift} />,
  },
  {
    id: 'detailDevice.motor',
    title: 'A motor',
    group,
    render: () => <DeviceStory device={motor} Page={Wardrobe} />,
  },
];
