/*
 * Shares files through the simulated phone's sheet in a browser.
 */
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { ShareSheet } from './shareSheet';

export type { SharedFile, ShareSheet } from './shareSheet';

export const shareSheet: ShareSheet = simulatedPhone.shareSheet;
