/*
 * Lays out the vendor messages of three models as field tables spread into one object. Each opcode
 * combines the vendor's identifier with a small number, and requests name the status that answers
 * them. Fields that several messages share are defined once, so that a set and its status agree on
 * the layout.
 */
import { Vendors } from '../../values/Vendors';
import { bytes, list, optional, secret, uint8, uint16 } from '../codec/fields';
import { message, messagesOf, request } from '../MessageLine';
import { vendorOpcode } from '../pdu';

/**
 * The numbers run from 0 to 10 across the three models together, so a new message needs one that
 * none of them uses.
 */
const opcode = (number: number) => vendorOpcode(Vendors.ids.orvanta, number);
const propertyId = uint16('propertyId');
/** Passwords, tokens and keys travel this way. */
const value = secret(bytes('value'));
const configuration = bytes('configuration');

export const vendor = {
  ...messagesOf(Vendors.orvanta.KVO_PROPERTIES_SERVER, {
    KvoPropertiesGet: request(opcode(0), 'KvoPropertiesStatus'),
    KvoPropertiesStatus: message(opcode(1), list('properties', uint16)),
    KvoPropertyGet: request(opcode(2), 'KvoPropertyStatus', propertyId, ...optional(value)),
    KvoPropertySet: request(opcode(3), 'KvoPropertyStatus', propertyId, value),
    KvoPropertyStatus: message(opcode(4), propertyId, uint8('status'), value),
  }),
  ...messagesOf(Vendors.orvanta.BOX_CONFIG_SERVER, {
    QuendraConfigurationGet: request(opcode(5), 'QuendraConfigurationStatus'),
    QuendraConfigurationSet: request(opcode(6), 'QuendraConfigurationStatus', configuration),
    QuendraConfigurationClear: request(opcode(7), 'QuendraConfigurationStatus'),
    QuendraConfigurationStatus: message(opcode(8), configuration),
  }),
  ...messagesOf(Vendors.orvanta.BOOTLOADER_SERVER, {
    BootloaderEnter: request(opcode(9), 'BootloaderStatus'),
    BootloaderStatus: message(opcode(10)),
  }),
};
