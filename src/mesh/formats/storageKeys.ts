/** Where the list of networks lies in the store "kvo-mesh-db". */
export const NETWORK_LIST_KEY = 'mirelo_networks';

/** Takes the network's mesh UUID. */
export const dbNameForNetwork = (networkId: string): string => `network.${networkId}`;

/** Of what has changed in the network since its record was written. */
export const dbNameForNetworkChanges = (networkId: string): string => `network.${networkId}.changes`;

/** Takes the mesh UUID of the network and the UUID of the node. */
export const dbNameForNode = (networkId: string, nodeId: string): string => `node.${networkId}.${nodeId}`;
