import { Effect, Schema } from 'effect';

/** Where they lie in the store "kvo-app-db". */
export const APP_SETTINGS_KEY = 'mirelo_appstore';

export const AppStoreSchema = Schema.Struct({
  appVersion: Schema.String,
  /** "project" sets networks up, "user" operates them. */
  appMode: Schema.Literals(['project', 'user']),
  /** Null follows the phone. */
  appTheme: Schema.NullOr(Schema.Literals(['light', 'dark'])).pipe(
    Schema.withDecodingDefault(Effect.succeed(null)),
  ),
  deviceDetailExtended: Schema.NullOr(Schema.Boolean).pipe(Schema.withDecodingDefault(Effect.succeed(null))),
});
export type AppSettings = typeof AppStoreSchema.Type;

export const parseAppStoreJson = Schema.decodeUnknownEffect(AppStoreSchema);

export const AppStoreJsonSchema = Schema.fromJsonString(AppStoreSchema);
export const encodeAppStoreJson = Schema.encodeEffect(AppStoreJsonSchema);
export const decodeAppStoreJson = Schema.decodeEffect(AppStoreJsonSchema);
