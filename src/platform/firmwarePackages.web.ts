import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';

export const hasFirmwarePackage = (_fileName: string): boolean => simulatedPhone.firmware.hasPackages;
