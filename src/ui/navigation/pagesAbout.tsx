import { useRoute } from '@react-navigation/native';
import { type FunctionComponent, useMemo, useRef } from 'react';
import type { DeviceKind } from '@/catalogue/DeviceKind';
import { observerFC } from '@/design-system';
import { type DeviceOfKind, isOfKind } from '@/devices/families/DeviceOfKind';
import type { Device } from '@/devices/model/Device';
import type { Network } from '@/network/networks/Network';
import type { DebugFlowRoutes } from '@/screens/debug/routes';
import type { EnoceanFlowRoutes } from '@/screens/enocean/routes';
import type { GroupFlowRoutes } from '@/screens/groups/routes';
import type { SceneFlowRoutes } from '@/screens/scenes/routes';
import type { ScheduleFlowRoutes } from '@/screens/schedules/routes';
import type { SettingsFlowRoutes } from '@/screens/settings/routes';
import type { SwitchAndRemoteFlowRoutes } from '@/screens/switch-config/routes';
import { GoneScreenView } from '../results/GoneScreenView';
import { useActiveNetwork, useDeviceSelection } from '../stores/storeHooks';
import type { RootRoutes } from './RootRoutes';

type Routes = RootRoutes &
  DebugFlowRoutes &
  EnoceanFlowRoutes &
  GroupFlowRoutes &
  SceneFlowRoutes &
  ScheduleFlowRoutes &
  SettingsFlowRoutes &
  SwitchAndRemoteFlowRoutes;

type PageNaming<Parameter extends string> = {
  [Name in keyof Routes]: Routes[Name] extends Record<Parameter, string> ? Name : never;
}[keyof Routes];

interface PageOptions {
  /** The page follows work that may have deleted its object before the page opens. */
  isForDeleted?: boolean;
}

/**
 * Pages that get the object which their route names. One that is deleted while its page is open stays there until the
 * page is left.
 */
const pagesAbout =
  <Parameter extends string, Key extends string, Subject extends { readonly isDeleted: boolean }>(
    parameter: Parameter,
    key: Key,
    find: (network: Network, id: string) => Subject | undefined,
  ) =>
  (
    name: PageNaming<Parameter>,
    page: FunctionComponent<Record<Key, Subject>>,
    { isForDeleted = false }: PageOptions = {},
  ): FunctionComponent => {
    const Page = observerFC(name, page);
    return observerFC(`${name}Route`, () => {
      const network = useActiveNetwork();
      const id = (useRoute().params as Record<Parameter, string> | undefined)?.[parameter];
      const subject = useMemo(() => {
        const found = network && id ? find(network, id) : undefined;
        return found?.isDeleted && !isForDeleted ? undefined : found;
      }, [network, id]);
      // While a network is being left, its pages are still there.
      if (!network) return null;
      return subject ? (
        <Page key={id} {...({ [key]: subject } as Record<Key, Subject>)} />
      ) : (
        <GoneScreenView />
      );
    });
  };

/** A page about a group or a room: `groupPage('GroupScreen', ({ group }) => …)`. */
export const groupPage = pagesAbout('groupId', 'group', ({ groupStore }, id) => groupStore.findMadeGroup(id));

export const scenePage = pagesAbout('sceneId', 'scene', ({ sceneStore }, id) => sceneStore.findMadeScene(id));

export const presetPage = pagesAbout('presetId', 'preset', ({ sceneStore }, id) =>
  sceneStore.presetScenes.find((preset) => preset.id === id),
);

export const schedulePage = pagesAbout('scheduleId', 'schedule', ({ scheduleStore }, id) =>
  scheduleStore.findScheduleById(id),
);

export type DevicePageName = PageNaming<'deviceId'>;

/**
 * A page about a device: `devicePage('DeviceScreen', ({ device }) => …)`. With kinds behind the page, it is only for
 * devices of these, and `device.own` and `device.controls` are theirs.
 */
export function devicePage(
  name: DevicePageName,
  page: FunctionComponent<{ device: Device }>,
): FunctionComponent;
export function devicePage<Kind extends DeviceKind>(
  name: DevicePageName,
  page: FunctionComponent<{ device: DeviceOfKind<Kind> }>,
  ...kinds: readonly [Kind, ...Kind[]]
): FunctionComponent;
export function devicePage(
  name: string,
  page: FunctionComponent<{ device: never }>,
  ...kinds: readonly DeviceKind[]
): FunctionComponent {
  const Page = observerFC(name, page as FunctionComponent<{ device: Device }>);
  return observerFC(`${name}Route`, () => {
    const network = useActiveNetwork();
    const found = useDeviceSelection();
    // A device that is set up anew gets another object; one that leaves keeps its page until that is left, too.
    const last = useRef(found);
    const device = found ?? last.current;
    last.current = device;
    if (!network) return null;
    const isExpected = device && (kinds.length === 0 || isOfKind(device, ...kinds));
    return isExpected ? <Page key={device.id} device={device} /> : <GoneScreenView />;
  });
}
