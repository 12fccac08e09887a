import type { GroupStore } from '@/network/groups/GroupStore';
import type { Network } from '@/network/networks/Network';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import type { SceneStore } from '@/network/scenes/SceneStore';
import type { ScheduleStore } from '@/network/schedules/ScheduleStore';

/** What devices may ask of the network that they belong to. */
export interface DeviceNetwork
  extends Pick<
    Network,
    | 'id'
    | 'applicationKey'
    | 'bleMeshLibrary'
    | 'networkId'
    | 'save'
    | 'store'
    | 'noteChange'
    | 'willDeleteDevice'
    | 'link'
    | 'numbers'
    | 'settings'
    | 'networkTaskScheduler'
    | 'unreadableNodes'
  > {
  readonly groupStore: Pick<
    GroupStore,
    | 'addGroup'
    | 'allGroup'
    | 'createDefaultRoom'
    | 'getOrCreateDefaultRoom'
    | 'createGroup'
    | 'createSelectedRooms'
    | 'defaultRoom'
    | 'findGroupById'
    | 'groups'
    | 'roomGroups'
    | 'roomGroupsWithNodes'
  >;
  readonly sceneStore: Pick<SceneStore, 'findSceneById' | 'presetScenes' | 'scenes'>;
  readonly scheduleStore: Pick<ScheduleStore, 'offerOpenWork'>;
  readonly ctx: Pick<Network['ctx'], 'metricsService'> & {
    readonly networkStore: Pick<NetworkStore, 'networkActive'> & {
      readonly debug: Pick<NetworkStore['debug'], 'addProvisioningLogPoint'>;
      readonly connectionStore: Pick<
        NetworkStore['connectionStore'],
        'didResetNode' | 'findNew' | 'peripherals' | 'whileConnectedTo'
      >;
    };
  };
}
