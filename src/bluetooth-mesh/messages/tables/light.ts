/*
 * Lays out the messages for the lightness, colour temperature and HSL colour of lights. Fields
 * that several messages have in common are constants, spread into each message in wire order.
 * Defaults and ranges are read from the plain server but set through its setup server, and the
 * status that answers such a set is listed under the plain server. Opcodes don't run in blocks by
 * model: 0x8261 belongs to the temperature server, while 0x8260 and 0x8262 belong to the CTL
 * server. The model must come from the table, not from a range of opcodes.
 */
import { ModelId } from '../../values/ModelId';
import { int16, optional, uint8, uint16 } from '../codec/fields';
import { change, remainingTime } from '../codec/transitions';
import { message, messagesOf, request } from '../MessageLine';

/**
 * Used for the linear messages too, so the field name doesn't tell which of the two scales a value
 * is on.
 */
const lightness = uint16('lightness');
const temperature = uint16('temperature');
/**
 * Signed, unlike the other light values, so a negative offset keeps its sign. Read as a uint16, -1
 * would become 65535.
 */
const deltaUv = int16('deltaUv');
/**
 * A 16-bit number and not degrees, so callers have to scale an angle first.
 */
const hue = uint16('hue');
const saturation = uint16('saturation');

/**
 * The status of each state that is a single number: lightness, linear lightness, hue and
 * saturation. All four parse to the same names, so only the message name tells what present means.
 * A payload of two octets holds present alone, and target is then undefined.
 */
const present = [uint16('present'), ...optional(uint16('target'), remainingTime)] as const;
/**
 * Four octets, minimum first, for both lightness and temperature. The statuses put a status octet
 * in front, which the sets don't have.
 */
const range = [uint16('rangeMin'), uint16('rangeMax')] as const;
/**
 * Eight octets, with both hue limits before both saturation limits. Lightness isn't among them, as
 * it has its own range messages.
 */
const hslRange = [
  uint16('hueMin'),
  uint16('hueMax'),
  uint16('saturationMin'),
  uint16('saturationMax'),
] as const;
/**
 * Six octets, as long as hslDefault, so a payload read under the wrong opcode would still fit.
 * Only the last field is signed.
 */
const ctlDefault = [
  uint16('defaultLightness'),
  uint16('defaultTemperature'),
  int16('defaultDeltaUv'),
] as const;
/**
 * Keeps the order lightness, hue, saturation that the HSL set and its statuses use as well.
 */
const hslDefault = [uint16('defaultLightness'), uint16('defaultHue'), uint16('defaultSaturation')] as const;

/**
 * LightHslStatus has no target values, only an optional remaining time. The values a light is
 * heading for come from LightHslTargetGet, whereas the CTL status brings its targets along.
 */
export const light = {
  ...messagesOf(ModelId.mesh.LIGHT_LIGHTNESS_SERVER, {
    LightLightnessGet: request(0x824b, 'LightLightnessStatus'),
    LightLightnessSet: request(0x824c, 'LightLightnessStatus', lightness, ...change),
    LightLightnessSetUnacknowledged: message(0x824d, lightness, ...change),
    LightLightnessStatus: message(0x824e, ...present),
    LightLightnessLinearGet: request(0x824f, 'LightLightnessLinearStatus'),
    LightLightnessLinearSet: request(0x8250, 'LightLightnessLinearStatus', lightness, ...change),
    LightLightnessLinearSetUnacknowledged: message(0x8251, lightness, ...change),
    LightLightnessLinearStatus: message(0x8252, ...present),
    LightLightnessLastGet: request(0x8253, 'LightLightnessLastStatus'),
    LightLightnessLastStatus: message(0x8254, lightness),
    LightLightnessDefaultGet: request(0x8255, 'LightLightnessDefaultStatus'),
    LightLightnessDefaultStatus: message(0x8256, uint16('defaultLightness')),
    LightLightnessRangeGet: request(0x8257, 'LightLightnessRangeStatus'),
    LightLightnessRangeStatus: message(0x8258, uint8('status'), ...range),
  }),
  ...messagesOf(ModelId.mesh.LIGHT_LIGHTNESS_SETUP_SERVER, {
    LightLightnessDefaultSet: request(0x8259, 'LightLightnessDefaultStatus', uint16('defaultLightness')),
    LightLightnessDefaultSetUnacknowledged: message(0x825a, uint16('defaultLightness')),
    LightLightnessRangeSet: request(0x825b, 'LightLightnessRangeStatus', ...range),
    LightLightnessRangeSetUnacknowledged: message(0x825c, ...range),
  }),

  ...messagesOf(ModelId.mesh.LIGHT_CTL_SERVER, {
    LightCtlGet: request(0x825d, 'LightCtlStatus'),
    LightCtlSet: request(0x825e, 'LightCtlStatus', lightness, temperature, deltaUv, ...change),
    LightCtlSetUnacknowledged: message(0x825f, lightness, temperature, deltaUv, ...change),
    LightCtlStatus: message(
      0x8260,
      uint16('presentLightness'),
      uint16('presentTemperature'),
      ...optional(uint16('targetLightness'), uint16('targetTemperature'), remainingTime),
    ),
    LightCtlTemperatureRangeGet: request(0x8262, 'LightCtlTemperatureRangeStatus'),
    LightCtlTemperatureRangeStatus: message(0x8263, uint8('status'), ...range),
    LightCtlDefaultGet: request(0x8267, 'LightCtlDefaultStatus'),
    LightCtlDefaultStatus: message(0x8268, ...ctlDefault),
  }),
  ...messagesOf(ModelId.mesh.LIGHT_CTL_SETUP_SERVER, {
    LightCtlDefaultSet: request(0x8269, 'LightCtlDefaultStatus', ...ctlDefault),
    LightCtlDefaultSetUnacknowledged: message(0x826a, ...ctlDefault),
    LightCtlTemperatureRangeSet: request(0x826b, 'LightCtlTemperatureRangeStatus', ...range),
    LightCtlTemperatureRangeSetUnacknowledged: message(0x826c, ...range),
  }),
  ...messagesOf(ModelId.mesh.LIGHT_CTL_TEMPERATURE_SERVER, {
    LightCtlTemperatureGet: request(0x8261, 'LightCtlTemperatureStatus'),
    LightCtlTemperatureSet: request(0x8264, 'LightCtlTemperatureStatus', temperature, deltaUv, ...change),
    LightCtlTemperatureSetUnacknowledged: message(0x8265, temperature, deltaUv, ...change),
    LightCtlTemperatureStatus: message(
      0x8266,
      uint16('presentTemperature'),
      int16('presentDeltaUv'),
      ...optional(uint16('targetTemperature'), int16('targetDeltaUv'), remainingTime),
    ),
  }),

  ...messagesOf(ModelId.mesh.LIGHT_HSL_SERVER, {
    LightHslGet: request(0x826d, 'LightHslStatus'),
    LightHslSet: request(0x8276, 'LightHslStatus', lightness, hue, saturation, ...change),
    LightHslSetUnacknowledged: message(0x8277, lightness, hue, saturation, ...change),
    LightHslStatus: message(
      0x8278,
      uint16('presentLightness'),
      uint16('presentHue'),
      uint16('presentSaturation'),
      ...optional(remainingTime),
    ),
    LightHslTargetGet: request(0x8279, 'LightHslTargetStatus'),
    LightHslTargetStatus: message(
      0x827a,
      uint16('targetLightness'),
      uint16('targetHue'),
      uint16('targetSaturation'),
      ...optional(remainingTime),
    ),
    LightHslDefaultGet: request(0x827b, 'LightHslDefaultStatus'),
    LightHslDefaultStatus: message(0x827c, ...hslDefault),
    LightHslRangeGet: request(0x827d, 'LightHslRangeStatus'),
    LightHslRangeStatus: message(0x827e, uint8('status'), ...hslRange),
  }),
  ...messagesOf(ModelId.mesh.LIGHT_HSL_SETUP_SERVER, {
    LightHslDefaultSet: request(0x827f, 'LightHslDefaultStatus', ...hslDefault),
    LightHslDefaultSetUnacknowledged: message(0x8280, ...hslDefault),
    LightHslRangeSet: request(0x8281, 'LightHslRangeStatus', ...hslRange),
    LightHslRangeSetUnacknowledged: message(0x8282, ...hslRange),
  }),
  ...messagesOf(ModelId.mesh.LIGHT_HSL_HUE_SERVER, {
    LightHslHueGet: request(0x826e, 'LightHslHueStatus'),
    LightHslHueSet: request(0x826f, 'LightHslHueStatus', hue, ...change),
    LightHslHueSetUnacknowledged: message(0x8270, hue, ...change),
    LightHslHueStatus: message(0x8271, ...present),
  }),
  ...messagesOf(ModelId.mesh.LIGHT_HSL_SATURATION_SERVER, {
    LightHslSaturationGet: request(0x8272, 'LightHslSaturationStatus'),
    LightHslSaturationSet: request(0x8273, 'LightHslSaturationStatus', saturation, ...change),
    LightHslSaturationSetUnacknowledged: message(0x8274, saturation, ...change),
    LightHslSaturationStatus: message(0x8275, ...present),
  }),
};
