/*
 * Lays out the messages of two mesh time models as field tables, keyed by message name. Requests
 * name the status that answers them, which may belong to the other model. Both tables spread into
 * one object, so a name must occur only once.
 */
import { ModelId } from '../../values/ModelId';
import { bits, flag, group, optional, reserved, shifted, uint8 } from '../codec/fields';
import { message, messagesOf, request } from '../MessageLine';

const tai = <const Name extends string>(name: Name) => bits(name, 40);
/**
 * Sent with 255 added, so that negative differences fit too: 37 travels as 292.
 */
const delta = <const Name extends string>(name: Name) => shifted(name, 15, 255);
const zone = <const Name extends string>(name: Name) => shifted(name, 8, 64);

/**
 * Five bytes in all: 8 + 8 + 1 + 15 + 8 bits. The flag and the delta share two of them, so they
 * must stay together.
 */
const precision = [
  uint8('subseconds'),
  uint8('uncertainty'),
  flag('timeAuthority', 1),
  delta('taiUtcDelta'),
  zone('timezoneOffset'),
] as const;

/**
 * Reserved bits bring the 15-bit deltas to whole bytes: TaiUtcDeltaStatus has 15 + 1 + 15 + 1 + 40
 * = 72 bits.
 */
export const time = {
  ...messagesOf(ModelId.mesh.TIME_SERVER, {
    TimeGet: request(0x8237, 'TimeStatus'),
    TimeStatus: message(0x5d, tai('taiSeconds'), ...optional(group('rest', ...precision))),
    TimeZoneGet: request(0x823b, 'TimeZoneStatus'),
    TimeZoneStatus: message(
      0x823d,
      zone('timezoneOffsetCurrent'),
      zone('timezoneOffsetNew'),
      tai('taiOfTimezoneChange'),
    ),
    TaiUtcDeltaGet: request(0x823e, 'TaiUtcDeltaStatus'),
    TaiUtcDeltaStatus: message(
      0x8240,
      delta('taiUtcDeltaCurrent'),
      reserved(1, delta('taiUtcDeltaNew')),
      reserved(1, tai('taiOfDeltaChange')),
    ),
  }),
  ...messagesOf(ModelId.mesh.TIME_SETUP_SERVER, {
    TimeSet: request(0x5c, 'TimeStatus', tai('taiSeconds'), ...precision),
    TimeZoneSet: request(0x823c, 'TimeZoneStatus', zone('timezoneOffsetNew'), tai('taiOfTimezoneChange')),
    TaiUtcDeltaSet: request(
      0x823f,
      'TaiUtcDeltaStatus',
      delta('taiUtcDeltaNew'),
      reserved(1, tai('taiOfDeltaChange')),
    ),
    TimeRoleGet: request(0x8238, 'TimeRoleStatus'),
    TimeRoleSet: request(0x8239, 'TimeRoleStatus', uint8('timeRole')),
    TimeRoleStatus: message(0x823a, uint8('timeRole')),
  }),
};
