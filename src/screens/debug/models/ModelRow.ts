import type { HeardTime } from '@/mesh/controllers/TimeServerUIController';

/** A line on the page of a model: a value, or how to read or change one. */
export type ModelRow =
  | { kind: 'value'; title: string; value?: string | number }
  | { kind: 'clock'; title: string; value?: HeardTime }
  | { kind: 'registers'; title: string; text: string; registers: readonly (boolean | undefined)[] }
  | { kind: 'text'; title: string }
  | { kind: 'publication' }
  | {
      kind: 'switch';
      title: string;
      isOn: boolean;
      set: (isOn: boolean) => Promise<unknown>;
      get: () => Promise<unknown>;
    }
  | {
      kind: 'slider';
      title: string;
      value: number;
      range: SliderRange;
      /** Told every change; without it the value can only be read. */
      onChange?: (value: number) => unknown;
      /** Told the last one. */
      onFinish?: (value: number) => Promise<unknown>;
    }
  | { kind: 'button'; title: string; press: () => Promise<unknown>; isPlain?: boolean; of?: string };

export interface SliderRange {
  from: number;
  to: number;
  step: number;
}
