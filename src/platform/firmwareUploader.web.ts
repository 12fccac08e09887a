import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { FirmwareUploader } from './firmwareUploader';

export type { FirmwareProgress, FirmwareUpload, FirmwareUploader } from './firmwareUploader';

export const firmwareUploader: FirmwareUploader = simulatedPhone.firmware;
