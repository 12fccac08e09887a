/*
 * Lays out the messages by which a node reports faults, runs tests and draws attention to itself,
 * all bound to the health server model.
 */
import { ModelId } from '../../values/ModelId';
import { list, uint8, uint16 } from '../codec/fields';
import { message, messagesOf, request } from '../MessageLine';

/**
 * Appears as plain id in parsed messages.
 */
const test = uint8('id');
const company = uint16('companyId');
/**
 * The list takes what is left after three octets, so a payload of five holds two faults and one of
 * three holds none. Both statuses share this layout and only the opcode tells them apart: no
 * request names HealthCurrentStatus as its answer, while HealthFaultStatus answers get, clear and
 * test.
 */
const faults = [test, company, list('faults', uint8)] as const;

export const health = messagesOf(ModelId.mesh.HEALTH_SERVER, {
  HealthCurrentStatus: message(0x04, ...faults),
  HealthFaultGet: request(0x8031, 'HealthFaultStatus', company),
  HealthFaultStatus: message(0x05, ...faults),
  HealthFaultClear: request(0x802f, 'HealthFaultStatus', company),
  HealthFaultClearUnacknowledged: message(0x8030, company),
  HealthFaultTest: request(0x8032, 'HealthFaultStatus', test, company),
  HealthFaultTestUnacknowledged: message(0x8033, test, company),
  HealthPeriodGet: request(0x8034, 'HealthPeriodStatus'),
  HealthPeriodSet: request(0x8035, 'HealthPeriodStatus', uint8('fastPeriodDivisor')),
  HealthPeriodSetUnacknowledged: message(0x8036, uint8('fastPeriodDivisor')),
  HealthPeriodStatus: message(0x8037, uint8('fastPeriodDivisor')),
  HealthAttentionGet: request(0x8004, 'HealthAttentionStatus'),
  HealthAttentionSet: request(0x8005, 'HealthAttentionStatus', uint8('seconds')),
  HealthAttentionSetUnacknowledged: message(0x8006, uint8('seconds')),
  HealthAttentionStatus: message(0x8007, uint8('seconds')),
});
