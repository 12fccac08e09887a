/*
 * Lays out the messages that read sensors and their descriptors, and those that read cadence and
 * change settings through the setup server. A get for descriptors or values can leave out the
 * property id, while those for cadence and settings need one.
 */
import { ModelId } from '../../values/ModelId';
import { bytes, list, optional, uint8, uint16 } from '../codec/fields';
import { cadence, sensorDescriptors, sensorValue } from '../codec/sensorFields';
import { message, messagesOf, request } from '../MessageLine';

const propertyId = uint16('propertyId');
/**
 * Same two octets as propertyId, but under a longer name, since the setting messages hold two
 * property ids.
 */
const sensor = uint16('sensorPropertyId');
const setting = uint16('sensorSettingPropertyId');

/**
 * SensorSettingStatus can end after its two ids, so access and raw value may be undefined.
 */
export const sensors = {
  ...messagesOf(ModelId.mesh.SENSOR_SERVER, {
    SensorDescriptorGet: request(0x8230, 'SensorDescriptorStatus', ...optional(propertyId)),
    SensorDescriptorStatus: message(0x51, sensorDescriptors('sensorDescriptors')),
    SensorGet: request(0x8231, 'SensorStatus', ...optional(propertyId)),
    SensorStatus: message(0x52, list('values', sensorValue)),
  }),
  ...messagesOf(ModelId.mesh.SENSOR_SETUP_SERVER, {
    SensorCadenceGet: request(0x8234, 'SensorCadenceStatus', propertyId),
    SensorCadenceStatus: message(0x57, propertyId, ...cadence),
    SensorSettingsGet: request(0x8235, 'SensorSettingsStatus', sensor),
    SensorSettingsStatus: message(0x58, sensor, list('sensorSettingPropertyIds', uint16)),
    SensorSettingGet: request(0x8236, 'SensorSettingStatus', sensor, setting),
    SensorSettingSet: request(0x59, 'SensorSettingStatus', sensor, setting, bytes('sensorSettingRaw')),
    SensorSettingSetUnacknowledged: message(0x5a, sensor, setting, bytes('sensorSettingRaw')),
    SensorSettingStatus: message(
      0x5b,
      sensor,
      setting,
      ...optional(uint8('sensorSettingAccess'), bytes('sensorSettingRaw')),
    ),
  }),
};
