/*
 * Lays out the messages of the generic models: on/off, level, default transition time, power-up,
 * battery and properties. Each messagesOf call binds its messages to one server model, and the
 * spreads merge them into one flat table, so a name must be unique across the groups. A set comes
 * as a request that names its status, and as an unacknowledged twin with the same fields and no
 * answer. Keep the fields of such twins alike.
 */
import { ModelId } from '../../values/ModelId';
import { flag, int16, int32, list, optional, transition, uint8, uint16, uint24 } from '../codec/fields';
import { propertyValue } from '../codec/propertyValue';
import { change, remainingTime } from '../codec/transitions';
import { message, messagesOf, request } from '../MessageLine';

/**
 * Signed, from -32768 to 32767.
 */
const level = int16('level');
/**
 * Needs 32 bits because a step can span the whole level range: from -32768 to 32767 is 65535, too
 * much for an int16. The move messages have a field of the same name in 16 bits, so this constant
 * doesn't fit them.
 */
const delta = int32('delta');
const propertyId = uint16('propertyId');
/**
 * One octet between id and value. The admin set sends it, but the user set goes straight from the
 * id to the value.
 */
const propertyAccess = uint8('propertyAccess');
/**
 * Common to the user and admin statuses. Access and value are optional, so a node can answer with
 * the two octets of the id alone, and readers must expect both to be undefined.
 */
const property = [propertyId, ...optional(propertyAccess, propertyValue('propertyValue'))] as const;

/**
 * GenericOnPowerUpSet belongs to the setup server, but the status that answers it is listed under
 * the plain server. OpcodeToModelMap therefore gives different models for the request and its
 * answer.
 */
export const generic = {
  ...messagesOf(ModelId.mesh.GENERIC_ON_OFF_SERVER, {
    GenericOnOffGet: request(0x8201, 'GenericOnOffStatus'),
    GenericOnOffSet: request(0x8202, 'GenericOnOffStatus', flag('on'), ...change),
    GenericOnOffSetUnacknowledged: message(0x8203, flag('on'), ...change),
    GenericOnOffStatus: message(0x8204, flag('present'), ...optional(flag('target'), remainingTime)),
  }),

  ...messagesOf(ModelId.mesh.GENERIC_LEVEL_SERVER, {
    GenericLevelGet: request(0x8205, 'GenericLevelStatus'),
    GenericLevelSet: request(0x8206, 'GenericLevelStatus', level, ...change),
    GenericLevelSetUnacknowledged: message(0x8207, level, ...change),
    GenericLevelStatus: message(0x8208, int16('present'), ...optional(int16('target'), remainingTime)),
    GenericDeltaSet: request(0x8209, 'GenericLevelStatus', delta, ...change),
    GenericDeltaSetUnacknowledged: message(0x820a, delta, ...change),
    GenericMoveSet: request(0x820b, 'GenericLevelStatus', int16('delta'), ...change),
    GenericMoveSetUnacknowledged: message(0x820c, int16('delta'), ...change),
  }),

  ...messagesOf(ModelId.mesh.GENERIC_DEFAULT_TRANSITION_TIME_SERVER, {
    GenericDefaultTransitionTimeGet: request(0x820d, 'GenericDefaultTransitionTimeStatus'),
    GenericDefaultTransitionTimeSet: request(
      0x820e,
      'GenericDefaultTransitionTimeStatus',
      transition('transition'),
    ),
    GenericDefaultTransitionTimeSetUnacknowledged: message(0x820f, transition('transition')),
    GenericDefaultTransitionTimeStatus: message(0x8210, transition('transition')),
  }),

  ...messagesOf(ModelId.mesh.GENERIC_POWER_ON_OFF_SERVER, {
    GenericOnPowerUpGet: request(0x8211, 'GenericOnPowerUpStatus'),
    GenericOnPowerUpStatus: message(0x8212, uint8('state')),
  }),
  ...messagesOf(ModelId.mesh.GENERIC_POWER_ON_OFF_SETUP_SERVER, {
    GenericOnPowerUpSet: request(0x8213, 'GenericOnPowerUpStatus', uint8('state')),
    GenericOnPowerUpSetUnacknowledged: message(0x8214, uint8('state')),
  }),

  ...messagesOf(ModelId.mesh.GENERIC_BATTERY_SERVER, {
    GenericBatteryGet: request(0x8223, 'GenericBatteryStatus'),
    GenericBatteryStatus: message(
      0x8224,
      uint8('level'),
      uint24('minutesToDischarge'),
      uint24('minutesToCharge'),
      uint8('flags'),
    ),
  }),

  ...messagesOf(ModelId.mesh.GENERIC_USER_PROPERTY_SERVER, {
    GenericUserPropertiesGet: request(0x822e, 'GenericUserPropertiesStatus'),
    GenericUserPropertiesStatus: message(0x4b, list('propertyIds', uint16)),
    GenericUserPropertyGet: request(0x822f, 'GenericUserPropertyStatus', propertyId),
    GenericUserPropertySet: request(
      0x4c,
      'GenericUserPropertyStatus',
      propertyId,
      propertyValue('propertyValue'),
    ),
    GenericUserPropertySetUnacknowledged: message(0x4d, propertyId, propertyValue('propertyValue')),
    GenericUserPropertyStatus: message(0x4e, ...property),
  }),

  ...messagesOf(ModelId.mesh.GENERIC_ADMIN_PROPERTY_SERVER, {
    GenericAdminPropertiesGet: request(0x822c, 'GenericAdminPropertiesStatus'),
    GenericAdminPropertiesStatus: message(0x47, list('propertyIds', uint16)),
    GenericAdminPropertyGet: request(0x822d, 'GenericAdminPropertyStatus', propertyId),
    GenericAdminPropertySet: request(
      0x48,
      'GenericAdminPropertyStatus',
      propertyId,
      propertyAccess,
      propertyValue('propertyValue'),
    ),
    GenericAdminPropertySetUnacknowledged: message(
      0x49,
      propertyId,
      propertyAccess,
      propertyValue('propertyValue'),
    ),
    GenericAdminPropertyStatus: message(0x4a, ...property),
  }),
};
