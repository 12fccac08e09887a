import { KeyIndexJson } from '../formats/configValues';
import type { KvoNodeJson, KvoNodeProperties } from '../formats/nodeRecord';

/** A network has one key, so every node holds this one. */
export const firstNetworkKey = { index: KeyIndexJson.make(0), updated: false };

/** The record of a node that is about to join. Its address can't be stored: it gets one of its own first. */
export const emptyNode = (
  UUID: string,
  type: string,
  provisionerBleAddress: string,
  macBytes: string | null,
  hardwareVersion: string | null,
): KvoNodeJson => {
  const kvo_node: KvoNodeProperties = {
    type,
    hardwareVersion,
    macBytes,
    networkTransmitCount: null,
    networkTransmitInterval: null,
    relayState: null,
    relayCount: null,
    relayInterval: null,
    provisionerBleAddress,
    proxyBleAddress: provisionerBleAddress,
    firmwareVersion: null,
    bootloaderVersion: null,
  };
  return {
    UUID,
    appKeys: [],
    configComplete: false,
    elements: [],
    excluded: false,
    netKeys: [firstNetworkKey],
    security: 'secure',
    unicastAddress: '0000',
    kvo_node,
    kvo_devices: [],
  };
};
