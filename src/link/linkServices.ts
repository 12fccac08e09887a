import { Layer } from 'effect';
import { OtaServiceLive } from './firmware/OtaServiceLive';
import { meshServiceLive } from './messages/MeshServiceLive';
import { BleAdapterServiceLive } from './phone/BleAdapterServiceLive';

/** The services that reach devices, for the app's runtime. */
export const linkServices = Layer.mergeAll(meshServiceLive(), BleAdapterServiceLive, OtaServiceLive);
