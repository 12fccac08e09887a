/** What a node is set up with, and the default preset of the network's advanced settings. */
export const defaultNetworkConfig = {
  networkTransmitCount: 4,
  networkTransmitInterval: 1,
  relayCount: 4,
  relayInterval: 1,
  publishRetransmitCount: 1,
  publishRetransmitIntervalSteps: 0,
} as const;

/** The small preset of the advanced settings. */
export const legacyNetworkConfig = {
  networkTransmitCount: 3,
  networkTransmitInterval: 2,
  relayCount: 3,
  relayInterval: 2,
} as const;
