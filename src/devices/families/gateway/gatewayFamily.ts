import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import { Vendors } from '@/bluetooth-mesh/values/Vendors';
import { bindByPlan } from '../bindByPlan';
import { box } from '../boxes';
import type { Family } from '../Family';
import { Gateway } from './Gateway';

const { BLOB_TRANSFER_SERVER, TIME_SETUP_SERVER } = ModelId.mesh;

/** The role of devices that know the time from elsewhere. */
const TIME_AUTHORITY = 1;

/** Connects the network to the internet. */
export const gatewayFamily = {
  ...box,
  bind: bindByPlan(
    ({ supportsBlobTransfer }) => [
      [0, Vendors.orvanta.KVO_PROPERTIES_SERVER, ...(supportsBlobTransfer ? [BLOB_TRANSFER_SERVER] : [])],
    ],
    {
      finish: async (device) => {
        if (device.hasModel(TIME_SETUP_SERVER)) await device.mesh.setTimeRole(TIME_AUTHORITY);
      },
    },
  ),
  Own: Gateway,
} as const satisfies Family;
