import { tk } from '@/i18n/tk';

const { range_night, range_dusk, range_roomlight, range_daylight } =
  tk.device_settings.furniture_sensor.brightness;

/** What people call a brightness: up to which percent, and what stands for all of it. */
export const brightnessBands = [
  { value: 'night', below: 20, brightness: 10, label: range_night },
  { value: 'dusk', below: 75, brightness: 60, label: range_dusk },
  { value: 'roomlight', below: 90, brightness: 80, label: range_roomlight },
  { value: 'daylight', below: Number.POSITIVE_INFINITY, brightness: 95, label: range_daylight },
] as const;

export const bandOf = (percent: number) => brightnessBands.find(({ below }) => percent < below)!;
