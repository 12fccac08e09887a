import isPlainObject from 'lodash/isPlainObject';
import mapValues from 'lodash/mapValues';
import omitBy from 'lodash/omitBy';
import { encodeAddress } from '../formats/addressText';
import type {
  LegacyDevice,
  LegacyGroup,
  LegacyIcon,
  LegacyModule,
  LegacyNetwork,
  LegacyRoom,
  LegacyScene,
  LibraryModel,
  LibraryNode,
} from './LegacyNetwork';

/** Answers nothing for what the field can't hold. */
type Reader = (value: unknown) => unknown;

const isMissing = (value: unknown) => value === undefined || value === null;

const text: Reader = (value) => (typeof value === 'string' ? value : undefined);
const number: Reader = (value) => (Number.isFinite(value) ? value : undefined);
const integer: Reader = (value) => (Number.isInteger(value) ? value : undefined);
const unicast: Reader = (value) => (Number(value) > 0 && Number(value) < 0x8000 ? integer(value) : undefined);
/** May also stand there as a number, which is how the mesh standard writes the index of a key. */
const hexadecimal: Reader = (value) =>
  Number.isSafeInteger(value) ? encodeAddress(value as number) : text(value);
/** Whoever takes it over looks at it. */
const anything: Reader = (value) => value;

const list =
  (item: Reader): Reader =>
  (value) =>
    Array.isArray(value) ? value.map(item).filter((one) => !isMissing(one)) : undefined;

const record =
  (item: Reader): Reader =>
  (value) =>
    isPlainObject(value) ? omitBy(mapValues(value as object, item), isMissing) : undefined;

/** Names every field of the type: one that nobody reads here would always be missing. */
const fields =
  <Type>(readers: Record<keyof Type, Reader>): Reader =>
  (value) => {
    if (!isPlainObject(value)) return undefined;
    const found = value as Record<string, unknown>;
    return omitBy(
      mapValues(readers, (read, name) => read(found[name])),
      isMissing,
    );
  };

const icon = fields<LegacyIcon>({ type: text, name: text, source: text });
const room = fields<LegacyRoom>({ id: text, name: text, icon });

const device = fields<LegacyDevice>({
  id: text,
  name: text,
  type: text,
  virtual: text,
  unicastAddress: unicast,
  compositionData: fields({
    elements: record(
      fields({
        unicast: integer,
        location: text,
        models: record(fields({ boundAppKeyIndexes: list(integer) })),
      }),
    ),
  }),
  deviceKey: text,
  bleAddress: text,
  version: text,
  bootloaderVersion: text,
  hardwareVersion: text,
  macBytes: text,
  networkTransmitCount: number,
  networkTransmitInterval: number,
  relayCount: number,
  relayInterval: number,
  element: unicast,
  icon,
  roomId: text,
  modules: list(
    fields<LegacyModule>({
      id: integer,
      icon: text,
      groupId: text,
      target: text,
      switchingBehaviour: number,
      sceneIdList: list(number),
      publishRetransmitCount: number,
      publishRetransmitIntervalSteps: number,
    }),
  ),
  value: anything,
  lastValue: anything,
  powerManagementDefaultValue: anything,
  powerManagementDefault: number,
  boxConfiguration: list(anything),
  enoceanTeachedInList: list(anything),
  furnitureSensorSettings: anything,
  ports: anything,
  isFavorite: anything,
  lastMigration: text,
});

const group = fields<LegacyGroup>({
  id: text,
  name: text,
  icon,
  multicastAddress: integer,
  multicastAddress2: integer,
  multicastAddress3: integer,
  multicastAddress4: integer,
  deviceEntries: list(fields({ deviceId: text, moduleId: number, status: text })),
  sceneList: list(
    fields<LegacyScene>({
      id: text,
      name: text,
      sceneNumber: integer,
      icon,
      deviceSettings: record(anything),
    }),
  ),
});

const transmit = fields({ count: number, interval: number });

const libraryNode = fields<LibraryNode>({
  unicastAddress: hexadecimal,
  elements: list(
    fields({
      index: integer,
      models: list(
        fields<LibraryModel>({
          modelId: text,
          bind: list(hexadecimal),
          subscribe: list(hexadecimal),
          publish: fields({
            address: hexadecimal,
            index: hexadecimal,
            ttl: number,
            retransmit: fields({ count: number }),
            credentials: number,
          }),
        }),
      ),
    }),
  ),
  cid: hexadecimal,
  vid: hexadecimal,
  pid: hexadecimal,
  crpl: hexadecimal,
  features: anything,
  ttl: number,
  deviceKey: text,
  networkTransmit: transmit,
  relayRetransmit: transmit,
});

const network = fields<LegacyNetwork>({
  id: text,
  name: text,
  networkKey: text,
  applicationKey: text,
  presharedKey: text,
  provisionerAddress: unicast,
  appVersion: text,
  platform: text,
  platformDevice: text,
  platformVersion: anything,
  defaultNetworkTransmissionCount: number,
  defaultNetworkTransmissionInterval: number,
  defaultRelayCount: number,
  defaultRelayInterval: number,
  powerManagementDefault: number,
  devices: list(device),
  groups: list(group),
  rooms: list(room),
  nordic: fields({ provisioners: list(fields({ UUID: text })), nodes: list(libraryNode) }),
});

/** The former app left a field out, wrote null or something odd, as it came. All of that is missing here. */
export const readLegacy = (document: unknown): LegacyNetwork => (network(document) ?? {}) as LegacyNetwork;
