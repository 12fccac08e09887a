/** The full form of a UUID that the Bluetooth registry assigns, in upper case as everywhere here. */
export const fullUuid = (short: string): string => `0000${short}-0000-1000-8000-00805F9B34FB`;

/** The service of a mesh device, and the two characteristics that carry its messages. */
export interface MeshService {
  uuid: string;
  /** To the device, by writes without response. */
  dataIn: string;
  /** From the device, by notifications. */
  dataOut: string;
}

/** An unprovisioned device offers this one. */
export const PROVISIONING_SERVICE: MeshService = {
  uuid: fullUuid('1827'),
  dataIn: fullUuid('2ADB'),
  dataOut: fullUuid('2ADC'),
};

/** A node that lets phones take part in its network offers this one. */
export const PROXY_SERVICE: MeshService = {
  uuid: fullUuid('1828'),
  dataIn: fullUuid('2ADD'),
  dataOut: fullUuid('2ADE'),
};

/** A device that waits for new firmware. */
export const FIRMWARE_UPDATE_SERVICE = fullUuid('FE59');

/** One of these is what each device of the app offers. */
export const MESH_SERVICES = [PROVISIONING_SERVICE.uuid, PROXY_SERVICE.uuid, FIRMWARE_UPDATE_SERVICE];
