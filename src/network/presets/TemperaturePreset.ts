import type { TemperaturePresetDatabase } from '@/mesh/formats/presetsRecord';

/** A colour temperature that the user saved. */
export class TemperaturePreset {
  constructor(readonly kelvin: number) {}

  get asJson(): TemperaturePresetDatabase {
    return { kelvin: this.kelvin };
  }
}
