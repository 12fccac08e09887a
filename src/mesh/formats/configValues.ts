/*
 * Defines the small values that the other schemas share: addresses, keys, indexes, TTLs and model
 * ids. Address forms are kept as pieces of regular expressions, and oneOf joins the pieces that a
 * field allows into one check with its own error text.
 */
import { Schema } from 'effect';
import { hexDigits, integerBetween, numberBetween, textLike } from './boundedValues';

/** Finds a UUID inside a longer text. */
export const UUIDRegex = /[0-9a-f]{8}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{4}-[0-9a-f]{12}/i;

/**
 * The lookahead takes out 0000, and a first digit up to 7 keeps the address below 8000.
 */
const UNICAST = '(?!0000)[0-7][0-9A-F]{3}';
/**
 * CE12 fits the first branch and CF00 the second; FF00 fits neither, which leaves the range at
 * C000 to FEFF.
 */
const GROUP = '(?:[C-F][0-9A-E]|[C-E]F)[0-9A-F]{2}';
/**
 * The second branch ends at FFFE, so that FFFF remains a form of its own.
 */
const SPECIAL_GROUP = 'FF(?:[0-9A-E][0-9A-F]|F[0-9A-E])';
const ALL_NODES = 'FFFF';
const LABEL_UUID = '[0-9A-F]{32}';
const STANDARD_UUID = UUIDRegex.source;
const UNASSIGNED = '0000';

/**
 * The group around the forms makes both anchors hold for each of them; without it, a longer text
 * that merely starts or ends with a form could pass. Case is ignored, so 7fff is a unicast
 * address, too.
 */
const oneOf = (expected: string, ...forms: string[]) =>
  textLike(new RegExp(`^(?:${forms.join('|')})$`, 'i'), expected);

export const StandardUUIDJson = oneOf('a UUID', STANDARD_UUID);
/** In this database only the label of a virtual address has this form. */
export const MeshUUIDJson = oneOf('a UUID without hyphens', LABEL_UUID);

export const UnicastAddressJson = oneOf('a unicast address (0001 to 7FFF)', UNICAST);
export const GroupAddressJson = oneOf('a group address (C000 to FEFF)', GROUP);
export const SpecialGroupAddressJson = oneOf('a fixed group address (FF00 to FFFE)', SPECIAL_GROUP);
export const AllNodesAddressJson = oneOf('the all-nodes address FFFF', ALL_NODES);
export const UnassignedAddressJson = Schema.Literal(UNASSIGNED);
export const GroupAddressOrLabelUUIDJson = oneOf('a group address or UUID', GROUP, STANDARD_UUID);
export const ParentAddressJson = oneOf('a group address, UUID or 0000', GROUP, STANDARD_UUID, UNASSIGNED);
/**
 * Fixed groups other than FFFF are left out: FFFC is refused. A label has to come without hyphens.
 */
export const AnyAddressJson = oneOf(
  'a group, unicast, all-nodes or virtual address',
  GROUP,
  UNICAST,
  ALL_NODES,
  LABEL_UUID,
);
export const SubscriptionAddressJson = oneOf(
  'a unicast or group address',
  UNICAST,
  GROUP,
  SPECIAL_GROUP,
  ALL_NODES,
);

export const TimeStampJson = Schema.String;
export const SecurityLevelJson = Schema.Literals(['insecure', 'secure']);
export const KeyJson = hexDigits(32);
export const KeyRefreshPhaseJson = integerBetween(0, 2);
/**
 * The brand exists only for the type checker, which then doesn't take a plain number for a key
 * index.
 */
export const KeyIndexJson = integerBetween(0, 4095).pipe(Schema.brand('KeyIndex'));
export type KeyIndex = typeof KeyIndexJson.Type;

export const IdentifierJson = hexDigits(4);
export const TTLJson = integerBetween(0, 127);
/** Stands for the node's own default in a publication. */
export const DefaultTTLJson = Schema.Literal(255);
export const FeatureSetJson = Schema.Literals([0, 1, 2]);

export const ElementJsonIndex = numberBetween(0, 255);
export const ElementJsonLocation = Schema.String;
export const ElementJsonName = Schema.String;

export const MeshModelIdSchema = hexDigits(4);
export const VendorModelIdSchema = hexDigits(8);
/**
 * One or two blocks of four digits: 4 or 8 pass, 6 don't.
 */
export const ModelIdJsonSchema = textLike(/^(?:[0-9A-F]{4}){1,2}$/i, 'a model id').pipe(
  Schema.brand('ModelId'),
);
