import type { Network } from '@/network/networks/Network';
import type { NetworkStore } from '@/network/networks/NetworkStore';

/** What devices may ask of the network that they belong to. */
export interface DeviceNetwork
  extends Pick<
    Network,
    | 'id'
    | 'applicationKey'
    | 'bleMeshLibrary'
    | 'groupStore'
    | 'sceneStore'
    | 'save'
    | 'willDeleteDevice'
    // Its connection
    | 'connect'
    | 'disconnect'
    | 'isNetworkConnected'
    | 'isNetworkConnecting'
    | 'uiConnectionTask'
    | 'nextTID'
    | 'meshSendAccessMessage'
    | 'meshSendAccessMessageUnacknowledged'
    // Its settings
    | 'defaultNetworkTransmissionCount'
    | 'defaultNetworkTransmissionInterval'
    | 'defaultRelayCount'
    | 'defaultRelayInterval'
    | 'defaultTimeClientTTL'
    | 'powerManagementDefault'
    | 'shouldAllPublishStatusToGroups'
    | 'shouldPublishStatusToGroupCount'
  > {
  readonly ctx: Pick<Network['ctx'], 'metricsService'> & {
    readonly networkStore: Pick<
      NetworkStore,
      'addProvisioningLogPoint' | 'connectionStore' | 'networkActive'
    >;
  };
}
