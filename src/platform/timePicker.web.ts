import { drawTimePicker } from '@/simulator/phone/drawTimePicker';
import type { OpenTimePicker } from './timePicker';

export type { OpenTimePicker, TimePickerRequest } from './timePicker';

export const openTimePicker: OpenTimePicker = drawTimePicker;
