import { KvoProperty } from '@/bluetooth-mesh/values/KvoProperty';

const { MqttServerCertificate, MqttClientCertificate, MqttClientKey } = KvoProperty.ids;

const CERTIFICATE = /-----BEGIN [A-Z0-9 ]*CERTIFICATE-----/;
/**
 * Without a password: nobody could give it to the gateway. Both ways to encrypt a key say so at its beginning. Keys for
 * SSH don't, but no broker's connection takes these.
 */
const PRIVATE_KEY = /-----BEGIN (?!ENCRYPTED|OPENSSH)[A-Z0-9 ]*PRIVATE KEY-----(?!\s*Proc-Type: 4,ENCRYPTED)/;

/** The files that an encrypted connection to a broker takes: where the gateway and the record have each. */
export const certificateSlots = {
  serverCertificate: {
    propertyId: MqttServerCertificate,
    blobId: 1,
    field: 'gatewayMqttSettingsServerCertificate',
    holds: CERTIFICATE,
  },
  clientCertificate: {
    propertyId: MqttClientCertificate,
    blobId: 2,
    field: 'gatewayMqttSettingsClientCertificate',
    holds: CERTIFICATE,
  },
  clientKey: {
    propertyId: MqttClientKey,
    blobId: 3,
    field: 'gatewayMqttSettingsClientKey',
    holds: PRIVATE_KEY,
  },
} as const;

export type CertificateSlot = keyof typeof certificateSlots;
