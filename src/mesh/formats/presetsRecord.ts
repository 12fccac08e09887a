/*
 * Describes the shape of saved presets, a colour as a hex string and a temperature in kelvin: the
 * string may be anything and the number anything finite, so whoever reads them checks format and
 * range.
 */
import { Schema } from 'effect';

export const ColorPresetDatabaseSchema = Schema.Struct({ hex: Schema.String });
export type ColorPresetDatabase = typeof ColorPresetDatabaseSchema.Type;

export const TemperaturePresetDatabaseSchema = Schema.Struct({ kelvin: Schema.Finite });
export type TemperaturePresetDatabase = typeof TemperaturePresetDatabaseSchema.Type;

/** The colours and colour temperatures that the user saved. */
export const KvoPresetsJsonSchema = Schema.Struct({
  color_presets: Schema.Array(ColorPresetDatabaseSchema),
  temperature_presets: Schema.Array(TemperaturePresetDatabaseSchema),
});
export type KvoPresetsJson = typeof KvoPresetsJsonSchema.Type;
