import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { AppState } from './appState';

export type { AppState } from './appState';

export const appState: AppState = simulatedPhone.appState;
