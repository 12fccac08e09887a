import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { DeviceInformation } from './deviceInformation';

export type { DeviceInformation } from './deviceInformation';

export const deviceInformation: DeviceInformation = simulatedPhone.information;
