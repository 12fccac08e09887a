import type { ColorPresetDatabase } from '@/mesh/formats/presetsRecord';

/** A colour that the user saved. */
export class ColorPreset {
  constructor(readonly hex: string) {}

  get asJson(): ColorPresetDatabase {
    return { hex: this.hex };
  }
}
