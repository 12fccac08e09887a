/** How the gateway reaches the internet. */
export enum GatewayNetworkConnection {
  ETHERNET = 'ethernet',
  WIFI = 'wifi',
  NONE = 'none',
}

const { ETHERNET, WIFI, NONE } = GatewayNetworkConnection;
/**
 * Indexed by the two low bits of the status byte, so 0 and 3 both mean no connection.
 */
const connections = [NONE, ETHERNET, WIFI, NONE];

export interface GatewayStatus {
  networkConnection: GatewayNetworkConnection;
  tokenSet: boolean;
  wifiCredentialsSet: boolean;
}

/**
 * For example, 0b11010 reads as wifi, with the token and the credentials both set.
 */
export const readGatewayStatus = (byte: number): GatewayStatus => ({
  networkConnection: connections[byte & 0b11] ?? NONE,
  tokenSet: (byte & 0b1000) !== 0,
  wifiCredentialsSet: (byte & 0b10000) !== 0,
});
