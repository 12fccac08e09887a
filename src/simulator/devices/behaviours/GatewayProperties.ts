/*
 * Records what is written to a gateway and works out its status from that. Texts are checked for
 * their form only and kept as raw bytes by property. For a certificate just the length of the
 * announcement is checked, and nothing is kept; file contents come in through keepFile. The status
 * is computed at each read from the cable, the Wi-Fi text and the token.
 */
import { fromUInt8StringWithLengthArray, toHex } from '@/bluetooth-mesh/values/bytes';
import { KvoPropertyId as Id } from '@/bluetooth-mesh/values/KvoProperty';
import type { Appliance } from '../Appliance';
import type { Behaviour, Control, Properties } from '../Behaviour';
import { homeWifi } from '../homeWifi';

const TEXTS: readonly Id[] = [
  Id.GatewayWifi,
  Id.GatewayEndpoint,
  Id.GatewayToken,
  Id.MqttUri,
  Id.MqttTopic,
  Id.MqttClientId,
  Id.MqttCredentials,
];
const CERTIFICATES: readonly Id[] = [Id.MqttServerCertificate, Id.MqttClientCertificate, Id.MqttClientKey];
const ID_LENGTH = 8;
const ANNOUNCEMENT_LENGTH = 10;

const ETHERNET = 0b1;
const WIFI = 0b10;
const TOKEN_SET = 0b1000;
const CREDENTIALS_SET = 0b10000;

/**
 * Encoded like a written Wi-Fi text, name before password, so that the two can be compared as
 * hexadecimal digits.
 */
const rightCredentials = toHex(fromUInt8StringWithLengthArray([homeWifi.ssid, homeWifi.password]));

/** What connects a gateway to the Wi-Fi, a broker and the cloud. */
export class GatewayProperties implements Behaviour {
  /** For scenarios: the texts by property, and the uploaded files by the id of their transfer. */
  readonly written: {
    texts: Partial<Record<Id, readonly number[]>>;
    files: Record<string, readonly number[]>;
  };

  private readonly cable: { isPlugged: boolean };

  constructor(device: Appliance) {
    this.written = device.remember('gateway', { texts: {}, files: {} });
    this.cable = device.remember('network cable', { isPlugged: true });
  }

  readonly controls: readonly Control[] = [
    {
      name: 'Network cable',
      press: () => {
        this.cable.isPlugged = !this.cable.isPlugged;
      },
    },
  ];

  readonly properties: Properties = {
    ...Object.fromEntries(
      TEXTS.map((id) => [id, { write: (value: readonly number[]) => this.write(id, value) }]),
    ),
    ...Object.fromEntries(
      CERTIFICATES.map((id) => [
        id,
        { write: (value: readonly number[]) => value.length === ANNOUNCEMENT_LENGTH },
      ]),
    ),
    [Id.GatewayStatus]: { read: () => [this.status] },
  };

  keepFile(blobId: readonly number[], bytes: readonly number[]): void {
    // Only the first 8 bytes of the id make the key, so a later file whose id starts with the same
    // bytes replaces the earlier one.
    this.written.files[toHex(blobId.slice(0, ID_LENGTH))] = bytes;
  }

  private write(id: Id, value: readonly number[]): boolean {
    // A refused value leaves the former text in place.
    if (!isRowOfTexts(value)) return false;
    this.written.texts[id] = value;
    return true;
  }

  private get status(): number {
    const { [Id.GatewayWifi]: wifi, [Id.GatewayToken]: token } = this.written.texts;
    const hasWifi = wifi !== undefined && toHex(wifi) === rightCredentials;
    // The cable goes before the Wi-Fi, so at most one connection bit is set. With the cable out,
    // the right credentials and a token, the status is 2 + 16 + 8 = 26; with wrong credentials it
    // is 24.
    const connection = this.cable.isPlugged ? ETHERNET : hasWifi ? WIFI : 0;
    return connection | (wifi ? CREDENTIALS_SET : 0) | (token ? TOKEN_SET : 0);
  }
}

/** Each text behind its length. */
function isRowOfTexts(bytes: readonly number[]): boolean {
  let end = 0;
  // Hops from one length byte to the next. The bytes 2, 65, 66, 0 lead to 3 and then 4, the exact
  // end, so they pass, with an empty second text. The bytes 3, 65 lead to 4, past the end, and are
  // refused, as is an empty value.
  while (end < bytes.length) end += 1 + bytes[end]!;
  return bytes.length > 0 && end === bytes.length;
}
