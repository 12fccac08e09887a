/*
 * Builds a node's state in memory from its stored record and answers what can be derived from it:
 * elements by address or model, catalogue entry, versions. An element has no address of its own
 * here. It is found by its index, counted from `meshAddress`, so moving the node moves its
 * elements with it. Fields that views follow are MobX observables, and `kvo_node` holds the
 * properties that most setters write. The setters change memory and store nothing; whoever calls
 * them has to save.
 */
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import type { ModelId } from '@/bluetooth-mesh/values/ModelId';
import {
  firmware2FileName,
  firmwareConfiguratorFileName,
  firmwareEspFileName,
  firmwareFileName,
  firmwareKabriFileName,
  firmwareMireloFileName,
  firmwareRozizeFileName,
} from '@/catalogue/firmware';
import { GENERIC_TYPE } from '@/catalogue/genericType';
import type { VendorEntry } from '@/catalogue/VendorEntry';
import { vendorMap } from '@/catalogue/vendorMap';
import { Logger } from '@/core/logger/Logger';
import type { NodeKeyJson } from '../formats/configKeys';
import type { ElementJson } from '../formats/configNode';
import type { KvoNodeJson, KvoNodeProperties } from '../formats/nodeRecord';
import { MeshDbElement } from './MeshDbElement';
import type { MeshDbNode } from './MeshDbNode';
import type { NodeContext, NodeNetwork } from './NodeContext';

/**
 * Shared parent of the loggers that `createLogger` makes for single nodes.
 */
const moduleLogger = new Logger('model:node', { level: 'trace' });

/**
 * `undefined` is allowed as an element type so that a catalogue entry without firmware can be
 * looked up directly. The ESP file name isn't listed here; `isEspDevice` compares it by itself.
 */
const ownFirmware = new Set<string | undefined>([
  firmwareFileName,
  firmware2FileName,
  firmwareMireloFileName,
  firmwareRozizeFileName,
  firmwareKabriFileName,
  firmwareConfiguratorFileName,
]);

/**
 * Takes `readonly` off the properties, so that the setters can write single fields of `kvo_node`
 * in place.
 */
type Mutable<Value> = { -readonly [Key in keyof Value]: Value[Key] };

/** What a node is and what it consists of: its address, keys, elements and versions. */
export abstract class NodeComposition {
  readonly UUID: string;
  /**
   * Not observable, unlike `elements`: a MobX reaction doesn't run again because the address has
   * changed.
   */
  meshAddress: MeshAddress;
  /** Hexadecimal; nothing until the node has joined. */
  deviceKey: string | undefined;
  name: string | undefined;
  cid: string | undefined;
  vid: string | undefined;
  pid: string | undefined;
  crpl: string | undefined;
  /**
   * Observed by reference, so a change is noticed when the whole array is replaced, not when an
   * entry is.
   */
  elements: readonly MeshDbElement[];
  appKeys: readonly NodeKeyJson[];
  netKeys: readonly NodeKeyJson[];
  readonly kvo_node: Mutable<KvoNodeProperties>;
  protected logger: Logger;

  /**
   * The order matters: elements receive this node while it is still being built. By then it has
   * its address, keys of its own and `kvo_node`, but neither `appKeys`, `netKeys` nor a logger, so
   * the constructor of an element mustn't read those.
   */
  constructor(
    readonly ctx: NodeContext,
    record: KvoNodeJson,
  ) {
    this.UUID = record.UUID;
    this.meshAddress = MeshAddress.fromString(record.unicastAddress);
    this.deviceKey = record.deviceKey;
    this.name = record.name;
    this.cid = record.cid;
    this.vid = record.vid;
    this.pid = record.pid;
    this.crpl = record.crpl;
    // A copy, since the setters write into it and the record that was passed in must stay as it
    // was.
    this.kvo_node = { ...record.kvo_node };
    this.elements = this.createElements(record.elements);
    this.appKeys = record.appKeys;
    this.netKeys = record.netKeys;
    this.logger = this.createLogger();
    // Needs the fields to be assigned already. The two computed versions follow `kvo_node`, so a
    // setter that writes there refreshes them.
    makeObservable(this, {
      kvo_node: observable,
      name: observable,
      elements: observableRef,
      appKeys: observableRef,
      netKeys: observableRef,
      firmwareVersion: computed,
      bootloaderVersion: computed,
      setDeviceKey: action,
      setProxyBleAddress: action,
      setFirmwareVersion: action,
      setBootloaderVersion: action,
      setMacBytes: action,
    });
    this.logger.debug('creating node', { UUID: record.UUID, type: this.type });
  }

  get id(): string {
    return this.UUID;
  }

  get type(): string {
    return this.kvo_node.type;
  }

  get firmwareVersion(): string | null {
    return this.kvo_node.firmwareVersion;
  }

  get bootloaderVersion(): string | null {
    return this.kvo_node.bootloaderVersion;
  }

  get hardwareVersion(): string | null {
    return this.kvo_node.hardwareVersion;
  }

  get macBytes(): string | null {
    return this.kvo_node.macBytes;
  }

  /**
   * A type that the catalogue doesn't know gets the generic entry, so callers needn't deal with a
   * missing one.
   */
  get vendorInfo(): VendorEntry {
    return vendorMap.get(this.type) ?? vendorMap.get(GENERIC_TYPE);
  }

  /**
   * Looked up through the device store at each call and not kept here.
   */
  get network(): NodeNetwork {
    return this.ctx.deviceStore.ctx.network;
  }

  get isEspDevice(): boolean {
    return this.vendorInfo.firmware === firmwareEspFileName;
  }

  /** Runs firmware of the maker itself. */
  get isOrvantaDevice(): boolean {
    return ownFirmware.has(this.vendorInfo.firmware);
  }

  get debugDescription(): string {
    return `Node[${this.meshAddress}]`;
  }

  /**
   * Compares the stored index, not the position in the array. For a node at address 16, address 18
   * gives 2 and finds the element with index 2; an address below 16 gives a negative number.
   */
  getElement(address: number): MeshDbElement | undefined {
    const wanted = address - this.meshAddress.asNumber;
    return this.elements.find(({ index }) => index === wanted);
  }

  /**
   * Goes by the number of elements: a node at 16 with three of them covers 16, 17 and 18, but not
   * 19. Without elements the answer is false even for the node's own address.
   */
  hasElementWithMeshAddress(address: number): boolean {
    const first = this.meshAddress.asNumber;
    return address >= first && address < first + this.elements.length;
  }

  hasModel(id: ModelId): boolean {
    return this.findElementForModel(id) !== undefined;
  }

  findElementForModel(id: ModelId): MeshDbElement | undefined {
    return this.elements.find((element) => element.hasModel(id));
  }

  /** The first element from this address on that has the model. */
  findNextElementForModel(id: ModelId, lowestAddress: number): MeshDbElement | undefined {
    // Turns the address into an index. For a node at 16, a lowest address of 17 leaves out the
    // element with index 0. The reduction then keeps the smallest index that is left, so the
    // result doesn't depend on the order of the array.
    const lowest = lowestAddress - this.meshAddress.asNumber;
    return this.elements
      .filter((element) => element.index >= lowest && element.hasModel(id))
      .reduce<MeshDbElement | undefined>(
        (first, element) => (first && first.index <= element.index ? first : element),
        undefined,
      );
  }

  /**
   * The logger is made anew because its context and prefix contain the address; the line about the
   * change itself still appears under the former one.
   */
  setMeshAddress(address: number): void {
    this.logger.debug(`set mesh address: ${address}`);
    this.meshAddress = MeshAddress.fromNumber(address);
    this.logger = this.createLogger();
  }

  setDeviceKey(key: string): void {
    this.logger.debug('set device key');
    this.deviceKey = key;
  }

  setProxyBleAddress(id: string): void {
    this.logger.debug(`set proxy ble address: ${id}`);
    this.kvo_node.proxyBleAddress = id;
  }

  setFirmwareVersion(version: string): void {
    this.logger.debug(`set firmware version: ${version}`);
    this.kvo_node.firmwareVersion = version;
  }

  setBootloaderVersion(version: string): void {
    this.logger.debug(`set bootloader version: ${version}`);
    this.kvo_node.bootloaderVersion = version;
  }

  setMacBytes(macBytes: string): void {
    this.kvo_node.macBytes = macBytes;
  }

  /**
   * Elements expect a full `MeshDbNode`, which this abstract class can't promise to the compiler.
   * The cast holds as long as that is what gets constructed.
   */
  protected createElements(records: readonly ElementJson[]): readonly MeshDbElement[] {
    const context = { node: this as unknown as MeshDbNode, meshLib: this.ctx.meshLib };
    return records.map((record) => new MeshDbElement(context, record));
  }

  private createLogger(): Logger {
    return moduleLogger.child({
      context: { unicast: this.meshAddress.asString },
      prefix: `${this.debugDescription}: `,
    });
  }
}
