/*
 * Describes scenes as they are stored, in two variants that `kind` tells apart: ordinary scenes,
 * and presets that carry a light setting as well. A scene holds its values per device, each with a
 * status. Those statuses and the deletion mark go through `impliedDeletion` when `StoredScene`
 * reads a record of kind 'scene', while a preset yields undefined there.
 */
import { Schema } from 'effect';
import { DeviceEntryStatus, impliedDeletion } from './groupRecord';
import { impliedBy } from './impliedBy';

/** The value of each device in a scene, by device id. */
export const KvoSceneDeviceValuesJsonSchema = Schema.Record(
  Schema.String,
  Schema.Struct({
    sceneValue: Schema.Array(Schema.Finite),
    lightControllerValue: Schema.Finite,
    status: DeviceEntryStatus,
  }),
);
export type KvoSceneDeviceValues = typeof KvoSceneDeviceValuesJsonSchema.Type;

export const KvoLightPresetNameJsonSchema = Schema.Literals(['bright', 'cozy', 'dimmed', 'night']);
export type LightPresetName = typeof KvoLightPresetNameJsonSchema.Type;

/** Lightness, temperature, hue and saturation are fractions from 0 to 1. */
export const KvoLightPresetJsonSchema = Schema.Struct({
  name: KvoLightPresetNameJsonSchema,
  icon: Schema.String,
  colorToken: Schema.String,
  lightness: Schema.Finite,
  temperature: Schema.Finite,
  uv: Schema.Finite,
  hue: Schema.Finite,
  saturation: Schema.Finite,
});
export type LightPreset = typeof KvoLightPresetJsonSchema.Type;

export const KvoSimpleSceneJsonSchema = Schema.Struct({
  id: Schema.String,
  kind: Schema.Literal('scene'),
  sceneNumber: Schema.Finite,
  name: Schema.String,
  icon: Schema.String,
  color: Schema.String,
  isFavorite: Schema.Boolean,
  deviceSettings: KvoSceneDeviceValuesJsonSchema,
  groupId: Schema.NullOr(Schema.String),
  /** Somebody has deleted it, and it goes as soon as no device holds it any more. */
  isToBeDeleted: Schema.optional(Schema.Boolean),
});
export type KvoSimpleSceneJson = typeof KvoSimpleSceneJsonSchema.Type;

/**
 * Taking `kind` out leaves the fields that both variants share, so a field added to the simple
 * scene reaches presets too, and only the discriminator is declared anew.
 */
const { kind, ...commonSceneFields } = KvoSimpleSceneJsonSchema.fields;
export const KvoPresetSceneJsonSchema = Schema.Struct({
  ...commonSceneFields,
  kind: Schema.Literal('preset'),
  lightPreset: KvoLightPresetJsonSchema,
});
export type KvoPresetSceneJson = typeof KvoPresetSceneJsonSchema.Type;

/**
 * The two literals of `kind` differ, so a record fits one variant at most: with 'preset' it must
 * have a `lightPreset`, or it is refused.
 */
export const KvoSceneJsonSchema = Schema.Union([KvoSimpleSceneJsonSchema, KvoPresetSceneJsonSchema]);
export type KvoSceneJson = typeof KvoSceneJsonSchema.Type;

/** Nobody deletes light presets. */
export const StoredScene = KvoSceneJsonSchema.pipe(
  Schema.decode(
    impliedBy<KvoSceneJson>(
      ({ kind, isToBeDeleted, deviceSettings }) =>
        kind === 'scene' ? impliedDeletion(isToBeDeleted, Object.values(deviceSettings)) : undefined,
      { isToBeDeleted: false },
    ),
  ),
);
