import { currentFirmwareVersion, latestFirmwareVersion } from './firmware';
import type { CommonFacts } from './VendorEntry';

/** What holds for a device type as long as its entry says nothing else. */
export const commonFacts: CommonFacts = {
  requiredSlotCount: 0,
  boxConfigEntryType: -1,
  actuatorSlots: 0,
  sensorSlots: 0,
  enoceanSlots: 0,
  configurableActuators: [],
  configurableSensors: [],
  configuration: [],
  ownSwitch: null,
  interchangeableWith: [],
  needsAttention: false,
  elementCount: 1,
  switchBehaviour: 'legacy',
  latestFirmware: latestFirmwareVersion,
  firmwareVersion: currentFirmwareVersion,
  kelvinMin: 2700,
  kelvinMax: 5000,
  groupPublishBindings: [],
  groupSubscribeBindings: [],
};
