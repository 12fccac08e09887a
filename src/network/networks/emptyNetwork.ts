import { defaultNetworkConfig } from '@/catalogue/networkConfig';
import { v4 } from '@/core/stdlib/uuid';
import { CONFIG_DB_SCHEMA_ID, CONFIG_DB_VERSION, JSON_SCHEMA_DRAFT_4 } from '@/mesh/formats/configDb';
import { LINVO_DB_VERSION, type NetworkDocument } from '@/mesh/formats/networkDocument';
import { FIRST_OWN_ADDRESS } from './ownAddress';
import { timestamp } from './timestamp';

/** What every new network starts from; it still lacks keys, a name and an id of its own. */
export const emptyNetwork: NetworkDocument = {
  $schema: JSON_SCHEMA_DRAFT_4,
  id: CONFIG_DB_SCHEMA_ID,
  version: CONFIG_DB_VERSION,
  meshName: '',
  meshUUID: v4(),
  netKeys: [],
  appKeys: [],
  scenes: [],
  groups: [],
  nodes: [],
  networkExclusions: [],
  partial: false,
  provisioners: [
    {
      UUID: v4(),
      provisionerName: 'Provisioner',
      allocatedUnicastRange: [{ lowAddress: '0001', highAddress: '1000' }],
      allocatedGroupRange: [{ lowAddress: 'C000', highAddress: 'CFFF' }],
      allocatedSceneRange: [{ firstScene: '0001', lastScene: '0fff' }],
    },
  ],
  timestamp: timestamp(),
  kvo_groups: [],
  kvo_scenes: [],
  kvo_schedules: [],
  kvo_presets: { color_presets: [], temperature_presets: [] },
  kvo_network: {
    defaultNetworkTransmissionCount: defaultNetworkConfig.networkTransmitCount,
    defaultNetworkTransmissionInterval: defaultNetworkConfig.networkTransmitInterval,
    defaultRelayCount: defaultNetworkConfig.relayCount,
    defaultRelayInterval: defaultNetworkConfig.relayInterval,
    powerManagementDefault: 'lastState',
    provisionerMeshAddress: FIRST_OWN_ADDRESS.asString,
    presharedKey: '',
    version: LINVO_DB_VERSION,
    appVersion: null,
    platform: null,
    platformDevice: null,
    platformVersion: null,
  },
};
