import { integerBetween } from './integerBetween';

/** The settings that the maker's devices keep behind their property server. */
export enum KvoPropertyId {
  ModelUnBindAll = 0x0001,
  SceneIds = 0x0002,
  SceneRegisterAllStates = 0x0003,
  SceneStoreEnabled = 0x0004,
  SensorEnabled = 0x0005,
  SwitchMode = 0x0010,
  ControlWheelMode = 0x0011,
  FurnitureSwitchSensorMode = 0x0012,
  FurnitureSwitchSensorStateConfiguration = 0x0013,
  EnOceanCommission = 0x0020,
  EnOceanCommissioningAction = 0x0021,
  EnOceanCommissioned = 0x0022,
  GatewayStatus = 0x0030,
  GatewayWifi = 0x0031,
  GatewayEndpoint = 0x0032,
  GatewayToken = 0x0033,
  MqttUri = 0x0040,
  MqttTopic = 0x0041,
  MqttClientId = 0x0042,
  MqttCredentials = 0x0043,
  MqttServerCertificate = 0x0044,
  MqttClientCertificate = 0x0045,
  MqttClientKey = 0x0046,
}

export const KvoProperty = {
  ids: KvoPropertyId,
  /** Also takes ids that newer devices have and this table lacks. */
  fromValue: (value: number): KvoPropertyId => integerBetween(0, 0xffff, value, 'property id'),
};
