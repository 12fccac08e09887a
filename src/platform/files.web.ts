import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { Files } from './files';

export type { FileEntry, Files } from './files';

export const files: Files = simulatedPhone.files;
