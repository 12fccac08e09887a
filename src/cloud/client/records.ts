/*
 * Describes what the cloud answers as schemas, derives the types from them and makes the decoders
 * that the client's classes put behind their requests. A decoder made with decodeUnknownEffect
 * fails the program when the answer has another shape, while the one for a known gateway gives an
 * Option. A change to a schema therefore changes both the type that callers see and the answers
 * that are accepted.
 */
import { Schema } from 'effect';
import { StandardUUIDJson } from '@/mesh/formats/configValues';
import { StoredDate } from '@/mesh/formats/storedDate';

/** A field that the cloud may leave out or send as null. */
export const maybe = <Type>(schema: Schema.Codec<Type, unknown>) => Schema.optional(Schema.NullOr(schema));

/**
 * An empty id or token doesn't pass: adding a gateway then fails, and asking for one gives none.
 */
export const GatewayDataSchema = Schema.Struct({ id: Schema.NonEmptyString, token: Schema.NonEmptyString });
export type GatewayData = typeof GatewayDataSchema.Type;

export const NetworkInfoSchema = Schema.Struct({
  id: StandardUUIDJson,
  name: Schema.String,
  networkKey: Schema.String,
  creationDate: StoredDate,
  updateDate: StoredDate,
});
export type NetworkInfo = typeof NetworkInfoSchema.Type;

/**
 * Has the fields of NetworkInfoSchema beside the document, so whoever takes network off is left
 * with the same info that the list gives. recogniseCopies relies on that.
 */
export const NetworkSchema = Schema.Struct({
  ...NetworkInfoSchema.fields,
  /** The network's document, as JSON text. */
  network: Schema.String,
});

/**
 * The permissions are a closed set. One client with a permission outside these three fails the
 * decoding of the whole list of linked clients.
 */
export const LinkedOAuthClient = Schema.Struct({
  id: Schema.String,
  name: Schema.String,
  iconUri: maybe(Schema.String),
  info: Schema.String,
  redirectUris: Schema.Array(Schema.String),
  permissions: Schema.Array(Schema.Literals(['read', 'write', 'offline_access'])),
  linkTime: StoredDate,
});
export type LinkedOAuthClient = typeof LinkedOAuthClient.Type;

/** The query of the link with which another service asks for access. */
export interface AccountLinkingQueryParams {
  /**
   * The names are spelt as OAuth spells them in the query, so a link's search parameters fit
   * without being renamed.
   */
  client_id: string;
  response_type: string;
  redirect_uri: string;
  scope: string;
  state: string;
  nonce?: string;
  response_mode?: string;
}

/**
 * Goes back to the cloud whole, with the answer that allows or denies access. The challenge and
 * the cookie are secrets and mustn't reach the log.
 */
export const ConsentDataSchema = Schema.Struct({
  challenge: Schema.String,
  requested_scope: Schema.Array(Schema.String),
  requested_token_audience: Schema.Array(Schema.String),
  cookie: Schema.String,
});
export type ConsentData = typeof ConsentDataSchema.Type;

export const AccountLinkingInfoSchema = Schema.Struct({
  client: Schema.Struct({ name: Schema.String, logoUri: maybe(Schema.String) }),
  consentData: ConsentDataSchema,
});
export type AccountLinkingInfo = typeof AccountLinkingInfoSchema.Type;

export const AppToAppLinkingURLsSchema = Schema.Struct({
  universalLink: Schema.String,
  fallbackLink: Schema.String,
});

export const decodeAddGatewayResponse = Schema.decodeUnknownEffect(GatewayDataSchema);
/** Nothing for a network without a gateway, whatever the cloud says then. */
export const decodeGetGatewayResponse = Schema.decodeUnknownOption(GatewayDataSchema);
export const decodeNetworkInfo = Schema.decodeUnknownEffect(NetworkInfoSchema);
export const decodeNetwork = Schema.decodeUnknownEffect(NetworkSchema);
/**
 * One entry that doesn't fit fails the whole list, so no network silently drops out of it.
 */
export const decodeGetNetworksResponse = Schema.decodeUnknownEffect(Schema.Array(NetworkInfoSchema));
export const decodeLinkedClients = Schema.decodeUnknownEffect(Schema.Array(LinkedOAuthClient));
export const decodeAccountLinkingInfo = Schema.decodeUnknownEffect(AccountLinkingInfoSchema);
export const decodeAllowAccountLinking = Schema.decodeUnknownEffect(Schema.Struct({ code: Schema.String }));
export const decodeAppToAppLinkingURLs = Schema.decodeUnknownEffect(AppToAppLinkingURLsSchema);
