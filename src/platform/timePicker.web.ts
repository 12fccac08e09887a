/*
 * Draws a time picker in the browser instead of opening Android's clock, and hands it the
 * simulated phone's back key.
 */
import { drawTimePicker } from '@/simulator/phone/drawTimePicker';
import { simulatedPhone } from '@/simulator/phone/SimulatedPhone';
import type { OpenTimePicker } from './timePicker';

export type { OpenTimePicker, TimePickerRequest } from './timePicker';

export const openTimePicker: OpenTimePicker = (request) => drawTimePicker(request, simulatedPhone.backKey);
