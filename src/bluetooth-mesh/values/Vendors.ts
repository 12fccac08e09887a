import { ModelId } from './ModelId';

const orvanta = 0x07e9;

/** Companies by their Bluetooth id, and the models they add to those of the Bluetooth SIG. */
export const Vendors = {
  ids: { orvanta },
  orvanta: {
    KVO_PROPERTIES_SERVER: ModelId.ofVendor(orvanta, 0x1000),
    PRE_SHARED_KEY_SERVER: ModelId.ofVendor(orvanta, 0x1002),
    BOOTLOADER_SERVER: ModelId.ofVendor(orvanta, 0x1004),
    BOX_CONFIG_SERVER: ModelId.ofVendor(orvanta, 0x1006),
  },
};
