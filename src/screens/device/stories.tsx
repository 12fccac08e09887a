/*
 * Lists the device pages that can be looked at without a home. Each story gives a type and a name
 * to DeviceStory, which fills stores with that single device; FirstDevice then reads its id back
 * and opens the page in a navigation of its own.
 */
import type { ComponentType } from 'react';
import type { DeviceType } from '@/catalogue/vendorMap';
import { observerFC, PhoneFrame, type StoryEntry } from '@/design-system';
import { IsolatedNavigation } from '@/ui/navigation/IsolatedNavigation';
import { devicePage } from '@/ui/navigation/pagesAbout';
import { useDeviceStore } from '@/ui/stores/storeHooks';
import { StoryStores } from '@/ui/stories/StoryStores';
import { DeviceDetailPlain } from './DeviceDetailPlain';
import { DeviceScreen } from './DeviceScreen';

const group = 'Devices';

/**
 * Made once, outside of any render: a new component type on each render would mount the page
 * afresh.
 */
const PlainPage = devicePage('DeviceScreen', ({ device }) => <DeviceDetailPlain device={device} />);

const FirstDevice = observerFC<{ Page: ComponentType }>('FirstDevice', ({ Page }) => {
  // Works only inside StoryStores with at least one device, and throws otherwise.
  const deviceId = useDeviceStore()!.devices[0]!.id;
  return (
    <PhoneFrame>
      <IsolatedNavigation pages={[{ name: 'DeviceScreen', component: Page, params: { deviceId } }]} />
    </PhoneFrame>
  );
});

interface DeviceStoryProps {
  type: DeviceType;
  name: string;
  Page?: ComponentType;
  isDev?: boolean;
}

/**
 * What is left after Page and isDev, the type and the name, is the device itself.
 */
const DeviceStory = ({ Page = DeviceScreen, isDev = false, ...device }: DeviceStoryProps) => (
  <StoryStores devices={[device]} env={{ isDev }}>
    <FirstDevice Page={Page} />
  </StoryStores>
);

export const devices: readonly StoryEntry[] = [
  {
    id: 'detailDevice.edit',
    title: 'The firmware of a device',
    group,
    render: () => <DeviceStory type="io.mirelo.ombrix.switch" name="Old switch" Page={PlainPage} />,
  },
  {
    id: 'detailDevice.debug',
    title: 'A device without a page of its own, in development',
    group,
    render: () => <DeviceStory type="com.orvanta.led.white" name="Reading lamp" Page={PlainPage} isDev />,
  },
  {
    id: 'detailDevice.tvLift',
    title: 'A television lift',
    group,
    render: () => <DeviceStory type="com.orvanta.tvlift" name="Television" />,
  },
  {
    id: 'detailDevice.motor',
    title: 'A motor',
    group,
    render: () => <DeviceStory type="com.orvanta.motor" name="Wardrobe" />,
  },
];
