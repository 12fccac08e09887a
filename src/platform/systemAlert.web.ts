/*
 * In a browser, alerts go to the simulated phone instead of React Native's Alert.
 */
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { SystemAlert } from './systemAlert';

export type { SystemAlert, SystemAlertButton, SystemAlertRequest } from './systemAlert';

export const systemAlert: SystemAlert = simulatedPhone.alerts;
