/*
 * Lays out the messages of the light control server, for its mode, occupancy mode and on/off
 * state, and of its setup server, for properties. Here the property status is listed under the
 * setup server, together with the get and set that it answers.
 */
import { ModelId } from '../../values/ModelId';
import { bytes, flag, optional, uint16 } from '../codec/fields';
import { change, remainingTime } from '../codec/transitions';
import { message, messagesOf, request } from '../MessageLine';

/**
 * Serves the LightLCMode and the LightLCOM messages, so both parse to a field called mode.
 */
const mode = flag('mode');
/**
 * The value is raw bytes without a length of its own, so it must stay last.
 */
const property = [uint16('propertyId'), bytes('propertyValue')] as const;

/** Lights that control themselves by their sensors. */
export const lightControl = {
  ...messagesOf(ModelId.mesh.LIGHT_LC_SERVER, {
    LightLCModeGet: request(0x8291, 'LightLCModeStatus'),
    LightLCModeSet: request(0x8292, 'LightLCModeStatus', mode),
    LightLCModeSetUnacknowledged: message(0x8293, mode),
    LightLCModeStatus: message(0x8294, mode),
    LightLCOMGet: request(0x8295, 'LightLCOMStatus'),
    LightLCOMSet: request(0x8296, 'LightLCOMStatus', mode),
    LightLCOMSetUnacknowledged: message(0x8297, mode),
    LightLCOMStatus: message(0x8298, mode),
    LightLCLightOnOffGet: request(0x8299, 'LightLCLightOnOffStatus'),
    LightLCLightOnOffSet: request(0x829a, 'LightLCLightOnOffStatus', flag('on'), ...change),
    LightLCLightOnOffSetUnacknowledged: message(0x829b, flag('on'), ...change),
    LightLCLightOnOffStatus: message(0x829c, flag('present'), ...optional(flag('target'), remainingTime)),
  }),
  ...messagesOf(ModelId.mesh.LIGHT_LC_SETUP_SERVER, {
    LightLCPropertyGet: request(0x829d, 'LightLCPropertyStatus', uint16('propertyId')),
    LightLCPropertySet: request(0x62, 'LightLCPropertyStatus', ...property),
    LightLCPropertySetUnacknowledged: message(0x63, ...property),
    LightLCPropertyStatus: message(0x64, ...property),
  }),
};
