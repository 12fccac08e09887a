import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';

const { MqttServerCertificate, MqttClientCertificate, MqttClientKey } = KvoProperty.ids;

/** The files that an encrypted connection to a broker takes: where the gateway and the record have each. */
export const certificateSlots = {
  serverCertificate: {
    propertyId: MqttServerCertificate,
    blobId: 1,
    field: 'gatewayMqttSettingsServerCertificate',
  },
  clientCertificate: {
    propertyId: MqttClientCertificate,
    blobId: 2,
    field: 'gatewayMqttSettingsClientCertificate',
  },
  clientKey: { propertyId: MqttClientKey, blobId: 3, field: 'gatewayMqttSettingsClientKey' },
} as const;

export type CertificateSlot = keyof typeof certificateSlots;
