/*
 * Lays out the messages that configure a node: its keys, the binding, publication and subscription
 * of its models, and node-wide states such as relay and proxy. A request names the status that
 * answers it, and answerTo looks that name up to find the opcode to wait for, so the name must be
 * an entry of the tables. Where callers hold key objects, calledWith puts a function in front of
 * the request that turns them into the plain field values. Those functions must return the values
 * in the order of the fields.
 */
import type { ApplicationKey } from '../../values/ApplicationKey';
import { ModelId } from '../../values/ModelId';
import type { NetworkKey } from '../../values/NetworkKey';
import { compositionPage } from '../codec/compositionPage';
import {
  type Address,
  address,
  bits,
  byteString,
  flag,
  list,
  modelId,
  reserved,
  retransmit,
  secret,
  sigModelId,
  transition,
  uint8,
  uint16,
  vendorModelId,
} from '../codec/fields';
import { calledWith, message, messagesOf, request } from '../MessageLine';

/**
 * Leads the statuses that can report a refusal. NetKeyList and the node-wide states such as
 * BeaconStatus come without it, so their first octets are already data.
 */
const status = uint8('status');
/**
 * Statuses read this as a number, while BeaconSet, FriendSet and GATTProxySet take a flag of the
 * same name. RelaySet uses the number too, so it isn't called with a boolean like the other three.
 */
const state = uint8('state');
/**
 * Comes first in each request about a model, and right behind the status code in the answers.
 */
const element = address('elementAddress');
/**
 * Stands last wherever it is used, because a SIG model id has two octets and a vendor's has four.
 * Lists that go on after the id use sigModelId or vendorModelId instead, whose length is fixed.
 */
const model = modelId('modelId');
/**
 * The full 16 octets of a virtual address. The answering statuses carry an address field in its
 * place, so the label can't be read back from them.
 */
const label = byteString('label', 16);
/**
 * A lone index fills two whole octets. Messages with both indexes pack them through bothKeys,
 * under the same field names.
 */
const networkKey = uint16('networkKeyIndex');
const applicationKey = uint16('applicationKeyIndex');
/**
 * Two indexes of 12 bits share three octets, so each is at most 4095. Neither can be moved or
 * widened alone without shifting the key that follows in AppKeyAdd.
 */
const bothKeys = [bits('networkKeyIndex', 12), bits('applicationKeyIndex', 12)] as const;
/**
 * The key goes through secret, unlike the label of equal length. Use this constant for a message
 * that carries a key, not a plain byteString.
 */
const secretKey = secret(byteString('key', 16));
/**
 * Handed to list as the maker of its items, so it takes a name and returns a field. Items are
 * packed without padding between them: two indexes take 24 bits, or three octets.
 */
const keyIndex = <const Name extends string>(name: Name) => bits(name, 12);
/**
 * Shared by both ways to set a publication and by their status, which differ only in what goes
 * before. The index, the flag and the reserved bits make 12 + 1 + 3 = 16 bits, so the ttl starts
 * on a whole octet.
 */
const publication = [
  bits('applicationKeyIndex', 12),
  flag('credentialFlag', 1),
  reserved(3, uint8('ttl')),
  transition('period'),
  retransmit('retransmit'),
  model,
] as const;

/**
 * The network key's index goes first on the wire although callers give it second. AppKeyAdd and
 * AppKeyUpdate both rely on this order: bothKeys, then secretKey.
 */
const ofApplicationKey = (key: ApplicationKey, networkKeyIndex: number) => [
  networkKeyIndex,
  key.index,
  key.raw,
];
const ofNetworkKey = (key: NetworkKey) => [key.index, key.raw];
/**
 * Callers name the model before the key, but the model id has to end the message, so the two
 * change places here.
 */
const ofBinding = (element: Address, model: ModelId, key: ApplicationKey) => [element, key.index, model];

/**
 * AppKeyAdd has opcode 0x00, which is falsy, so test a looked-up opcode against undefined, as
 * answerTo does. CompositionDataGet asks for page 0 if called without a page.
 */
export const configuration = messagesOf(ModelId.mesh.CONFIGURATION_SERVER, {
  CompositionDataGet: calledWith(
    (page = 0) => [page],
    request(0x8008, 'CompositionDataStatus', uint8('page')),
  ),
  CompositionDataStatus: message(0x02, compositionPage('pageData')),

  NetKeyAdd: calledWith(ofNetworkKey, request(0x8040, 'NetKeyStatus', networkKey, secretKey)),
  NetKeyUpdate: calledWith(ofNetworkKey, request(0x8045, 'NetKeyStatus', networkKey, secretKey)),
  NetKeyDelete: request(0x8041, 'NetKeyStatus', networkKey),
  NetKeyStatus: message(0x8044, status, networkKey),
  NetKeyGet: request(0x8042, 'NetKeyList'),
  NetKeyList: message(0x8043, list('networkKeyIndexes', keyIndex)),
  KeyRefreshPhaseGet: request(0x8015, 'KeyRefreshPhaseStatus', networkKey),
  KeyRefreshPhaseSet: request(0x8016, 'KeyRefreshPhaseStatus', networkKey, uint8('transition')),
  KeyRefreshPhaseStatus: message(0x8017, status, networkKey, uint8('phase')),

  AppKeyAdd: calledWith(ofApplicationKey, request(0x00, 'AppKeyStatus', ...bothKeys, secretKey)),
  AppKeyUpdate: calledWith(ofApplicationKey, request(0x01, 'AppKeyStatus', ...bothKeys, secretKey)),
  AppKeyDelete: request(0x8000, 'AppKeyStatus', ...bothKeys),
  AppKeyStatus: message(0x8003, status, ...bothKeys),
  AppKeyGet: request(0x8001, 'AppKeyList', networkKey),
  AppKeyList: message(0x8002, status, networkKey, list('applicationKeyIndexes', keyIndex)),

  ModelAppBind: calledWith(ofBinding, request(0x803d, 'ModelAppStatus', element, applicationKey, model)),
  ModelAppUnbind: calledWith(ofBinding, request(0x803f, 'ModelAppStatus', element, applicationKey, model)),
  ModelAppStatus: message(0x803e, status, element, applicationKey, model),
  SIGModelAppGet: request(0x804b, 'SIGModelAppList', element, sigModelId('modelId')),
  SIGModelAppList: message(
    0x804c,
    status,
    element,
    sigModelId('modelId'),
    list('applicationKeyIndexes', keyIndex),
  ),
  VendorModelAppGet: request(0x804d, 'VendorModelAppList', element, vendorModelId('modelId')),
  VendorModelAppList: message(
    0x804e,
    status,
    element,
    vendorModelId('modelId'),
    list('applicationKeyIndexes', keyIndex),
  ),

  ModelPublicationGet: request(0x8018, 'ModelPublicationStatus', element, model),
  ModelPublicationSet: request(
    0x03,
    'ModelPublicationStatus',
    element,
    address('publishAddress'),
    ...publication,
  ),
  ModelPublicationVirtualAddressSet: request(
    0x801a,
    'ModelPublicationStatus',
    element,
    label,
    ...publication,
  ),
  ModelPublicationStatus: message(0x8019, status, element, address('publishAddress'), ...publication),

  ModelSubscriptionAdd: request(0x801b, 'ModelSubscriptionStatus', element, address('address'), model),
  ModelSubscriptionDelete: request(0x801c, 'ModelSubscriptionStatus', element, address('address'), model),
  ModelSubscriptionOverwrite: request(0x801e, 'ModelSubscriptionStatus', element, address('address'), model),
  ModelSubscriptionDeleteAll: request(0x801d, 'ModelSubscriptionStatus', element, model),
  ModelSubscriptionVirtualAddressAdd: request(0x8020, 'ModelSubscriptionStatus', element, label, model),
  ModelSubscriptionVirtualAddressDelete: request(0x8021, 'ModelSubscriptionStatus', element, label, model),
  ModelSubscriptionVirtualAddressOverwrite: request(0x8022, 'ModelSubscriptionStatus', element, label, model),
  ModelSubscriptionStatus: message(0x801f, status, element, address('address'), model),
  SIGModelSubscriptionGet: request(0x8029, 'SIGModelSubscriptionList', element, sigModelId('modelId')),
  SIGModelSubscriptionList: message(
    0x802a,
    status,
    element,
    sigModelId('modelId'),
    list('addresses', address),
  ),
  VendorModelSubscriptionGet: request(
    0x802b,
    'VendorModelSubscriptionList',
    element,
    vendorModelId('modelId'),
  ),
  VendorModelSubscriptionList: message(
    0x802c,
    status,
    element,
    vendorModelId('modelId'),
    list('addresses', address),
  ),

  BeaconGet: request(0x8009, 'BeaconStatus'),
  BeaconSet: request(0x800a, 'BeaconStatus', flag('state')),
  BeaconStatus: message(0x800b, state),
  DefaultTTLGet: request(0x800c, 'DefaultTTLStatus'),
  DefaultTTLSet: request(0x800d, 'DefaultTTLStatus', uint8('ttl')),
  DefaultTTLStatus: message(0x800e, uint8('ttl')),
  FriendGet: request(0x800f, 'FriendStatus'),
  FriendSet: request(0x8010, 'FriendStatus', flag('state')),
  FriendStatus: message(0x8011, state),
  GATTProxyGet: request(0x8012, 'GATTProxyStatus'),
  GATTProxySet: request(0x8013, 'GATTProxyStatus', flag('state')),
  GATTProxyStatus: message(0x8014, state),
  NetworkTransmitGet: request(0x8023, 'NetworkTransmitStatus'),
  NetworkTransmitSet: request(0x8024, 'NetworkTransmitStatus', retransmit('transmit')),
  NetworkTransmitStatus: message(0x8025, retransmit('transmit')),
  RelayGet: request(0x8026, 'RelayStatus'),
  RelaySet: request(0x8027, 'RelayStatus', state, retransmit('retransmit')),
  RelayStatus: message(0x8028, state, retransmit('retransmit')),
  NodeIdentityGet: request(0x8046, 'NodeIdentityStatus', networkKey),
  NodeIdentitySet: request(0x8047, 'NodeIdentityStatus', networkKey, uint8('identity')),
  NodeIdentityStatus: message(0x8048, status, networkKey, uint8('identity')),
  NodeReset: request(0x8049, 'NodeResetStatus'),
  NodeResetStatus: message(0x804a),
});
