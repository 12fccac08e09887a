import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { FilePicker } from './filePicker';

export type { FilePicker, PickedFile } from './filePicker';

export const filePicker: FilePicker = simulatedPhone.filePicker;
