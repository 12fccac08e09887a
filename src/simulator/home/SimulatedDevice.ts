import type { MemoryRadio } from '@/bluetooth-mesh/bearer/MemoryRadio';
import type { MeshAir } from '@/bluetooth-mesh/device/MeshAir';
import { MeshPeripheral } from '@/bluetooth-mesh/device/MeshPeripheral';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import type { MeshNodeState, NodeMessage } from '@/bluetooth-mesh/stack/MeshNode';
import type { ProxyKind } from '@/bluetooth-mesh/stack/proxy/ProxyServer';
import { fromHex, toHex } from '@/bluetooth-mesh/values/bytes';
import type { DeviceType } from '@/catalogue/vendorMap';
import { Appliance, type ApplianceHost, type Fate, outputsOf } from '../devices/Appliance';
import type { Control } from '../devices/Behaviour';
import type { Telegram } from '../devices/behaviours/EnOceanSender';
import type { Element } from '../devices/Element';
import type { HomeClock } from '../devices/HomeClock';
import { restarted } from '../devices/newMemory';
import type { Output } from '../devices/outputs/Output';
import { Antenna } from './Antenna';
import { commandFor } from './advertisedCommand';
import { Bootloader } from './Bootloader';
import type { DeviceRecord } from './DeviceRecord';
import { type Fault, Faults } from './Faults';
import { advertisedName, hasBluetooth, macBytesOf, withColons } from './identity';
import type { MessageLog } from './MessageLog';
import { proxyKindOf } from './proxyKindOf';
import { Span } from './Span';

/** The home around a device. */
export interface DeviceSurroundings {
  readonly clock: HomeClock;
  readonly air: MeshAir;
  readonly radio: MemoryRadio;
  readonly log: MessageLog;
  /** Every member of a network. */
  readonly nodes: () => readonly MeshNodeState[];
  disconnectPhones(): void;
  /** Every receiver of battery-less switches hears it. */
  radiate(telegram: Telegram): void;
  readonly devices: readonly SimulatedDevice[];
  /** The device has to be shown anew, and stored soon. */
  changed(device: SimulatedDevice): void;
  /** The device relies on it from now on. */
  storeDevice(device: SimulatedDevice): void;
  accident(message: string): Fault['does'] | undefined;
  readonly proxies: ProxyKind | 'by type';
}

/** How a device comes back after it got new firmware. */
export type Comeback =
  | 'as a member'
  | 'as a new device'
  /** Under another UUID. */
  | 'as a stranger'
  | 'without mesh service'
  | 'without firmware'
  | 'silent';

const AWAKE_TIME = 30_000;
const AFTER_MESSAGE = 10_000;

const FATES: Record<Fault['does'], Fate> = {
  'lose the message': 'lost',
  'lose the answer': 'unanswered',
  refuse: 'refused',
  'drop the link': 'lost',
};

/** A device in the home, and everything that a person or an accident can do to it. */
export class SimulatedDevice {
  readonly id: string;
  readonly name: string;
  comeback: Comeback = 'as a member';
  /** Milliseconds in which a new member of a network starts anew, before phones find it again. */
  joiningTime = 0;
  /** There while the device waits for firmware. */
  bootloader: Bootloader | undefined;
  readonly peripheral: MeshPeripheral;
  readonly antenna: Antenna;
  private readonly faults = new Faults();
  private readonly wakefulness: Span;
  private readonly attention: Span;
  private readonly silence: Span;
  private readonly leaveAir: () => void;
  private readonly uuid: Uint8Array;
  private appliance: Appliance;
  private reached: 'by everybody' | 'by devices' | 'by nobody' = 'by everybody';

  constructor(
    readonly record: DeviceRecord,
    private readonly home: DeviceSurroundings,
  ) {
    const { macAddress } = record.memory.settings;
    this.id = withColons(macAddress);
    this.name = advertisedName(record.type, macAddress);
    const span = (end?: { end: number }) => new Span(home.clock, () => home.changed(this), end);
    record.wakefulness ??= { end: 0 };
    [this.wakefulness, this.attention, this.silence] = [span(record.wakefulness), span(), span()];
    this.appliance = this.createAppliance();
    this.uuid = Uint8Array.from(fromHex(record.uuid));
    this.peripheral = new MeshPeripheral(
      {
        id: this.id,
        name: this.name,
        uuid: this.uuid,
        air: home.air,
        elementCount: () => this.appliance.elements.length,
        received: (message) => this.receive(message),
        stateChanged: (state) => this.setNode(state),
        identify: (seconds) => this.drawAttention(seconds),
        proxyKind: () => (home.proxies === 'by type' ? proxyKindOf(this.type) : home.proxies),
      },
      record.node,
    );
    this.antenna = new Antenna(this, this.peripheral, this.faults, home);
    this.leaveAir = home.air.join(this.peripheral);
    this.subscribe();
    if (!this.isPowered) this.halt();
    if (record.isInBootloader) this.startBootloader();
    else home.radio.add(this.antenna);
  }

  get type(): DeviceType {
    return this.record.type;
  }

  /** Of its first element; nothing while the device is in no network. */
  get address(): number | undefined {
    return this.record.node?.address;
  }

  /** It belongs to a network, or one of its members acts for it. */
  get isMember(): boolean {
    const { address, code } = this;
    return (
      address !== undefined || (code !== undefined && this.home.devices.some((device) => device.knows(code)))
    );
  }

  get elementCount(): number {
    return this.appliance.elements.length;
  }

  /** For tests that look into it. */
  get elements(): readonly Element[] {
    return this.appliance.elements;
  }

  /** Its lights, relays and motors, as somebody who looks at them sees them. */
  get outputs(): readonly Output['appearance'][] {
    return this.appliance.outputs.map(({ appearance }) => appearance);
  }

  /** The device itself, then what is on its ports, each with what it switches. */
  get parts(): readonly { type: DeviceType; outputs: readonly Output[] }[] {
    return this.appliance.parts.map(({ type, elements }) => ({ type, outputs: outputsOf(elements.flat()) }));
  }

  /** Whether the first of the outputs is on. */
  get isOn(): boolean {
    return this.isRunning && (this.appliance.outputs[0]?.isOn ?? false);
  }

  /** What its clock says, in seconds; nothing if nobody has told it the time since it got its power. */
  get time(): number | undefined {
    return this.appliance.time.tai;
  }

  /** The same as a clock on the wall would show it, in milliseconds as of a time in Greenwich. */
  get localTime(): number | undefined {
    return this.appliance.time.local;
  }

  get controls(): readonly Control[] {
    return this.appliance.controls;
  }

  /** The text of the code that is printed on it, if there is one. */
  get code(): string | undefined {
    return this.appliance.behaviours.find(({ code }) => code)?.code;
  }

  get isPowered(): boolean {
    return this.record.isPowered;
  }

  /** Devices with a battery sleep most of the time. */
  get isAwake(): boolean {
    const isAlwaysAwake = !this.appliance.facts.needsAttention;
    return this.isPowered && (isAlwaysAwake || this.antenna.hasLink || this.wakefulness.isRunning);
  }

  /** It blinks, so that people see which device it is. */
  get drawsAttention(): boolean {
    return this.isRunning && this.attention.isRunning;
  }

  get isBatteryLow(): boolean {
    return this.record.memory.settings.isBatteryLow;
  }

  set isBatteryLow(isLow: boolean) {
    this.record.memory.settings.isBatteryLow = isLow;
    this.home.changed(this);
  }

  get reach() {
    return this.reached;
  }

  set reach(reach: 'by everybody' | 'by devices' | 'by nobody') {
    this.reached = reach;
    if (reach !== 'by everybody') this.disconnect();
    this.home.changed(this);
  }

  /** Whether others hear what it says, for which it wakes. */
  get isHeard(): boolean {
    return this.isRunning && this.reached !== 'by nobody';
  }

  /** Whether it takes part in the mesh at this moment. */
  get isOnAir(): boolean {
    return this.isHeard && this.isAwake;
  }

  /** Whether phones see it and can connect to it. */
  get isFoundByPhones(): boolean {
    const { node, isProxy } = this.record;
    const isReachable = this.isOnAir && this.reached === 'by everybody';
    return hasBluetooth(this.type) && isReachable && (!node || isProxy) && !this.silence.isRunning;
  }

  /** Buttons count from 0; their names serve as well. */
  press = (button?: number | string): void => this.use('press', button);
  pressTwice = (button?: number | string): void => this.use('pressTwice', button);
  hold = (button?: number | string): void => this.use('hold', button);
  /** A short press, then a hold. */
  pressAndHold = (button?: number | string): void => this.use('pressAndHold', button);
  release = (button?: number | string): void => this.use('release', button);
  /** Steps to the right, or to the left if negative. */
  turn = (steps: number, wheel?: number | string): void => this.use('turn', wheel, steps);
  /** Somebody moves before the sensor. */
  move = (sensor?: number | string): void => this.use('notice', sensor);
  /** It gets so bright before the sensor. */
  light = (lux: number, sensor?: number | string): void => this.use('light', sensor, lux);

  hear(telegram: Telegram): void {
    if (!this.isOnAir) return;
    for (const behaviour of this.appliance.behaviours) behaviour.hear?.(telegram);
    this.home.changed(this);
  }

  private knows = (code: string): boolean =>
    this.appliance.behaviours.some((behaviour) => behaviour.knows?.(code));

  /** A phone may advertise a command for one device, which needs no key for it. */
  hearPhone(payload: Uint8Array): void {
    if (!this.isOnAir || this.reached !== 'by everybody') return;
    const command = commandFor(macBytesOf(this.type, this.record.memory.settings.macAddress), payload);
    if (command === 'reset') this.peripheral.reset();
    if (command === 'update mode') this.startBootloader();
  }

  /** As any press of a button does. */
  wake(): void {
    this.stayAwake(AWAKE_TIME);
  }

  power(isOn: boolean): void {
    if (isOn === this.isPowered) return;
    this.record.isPowered = isOn;
    if (isOn && !this.bootloader) this.start();
    if (!isOn) this.halt();
    this.home.changed(this);
  }

  /** Drops the phone's connection to it. */
  disconnect(): void {
    this.peripheral.disconnect();
  }

  /** Makes the device misbehave. Answers the function that mends it. */
  fail = (fault: Fault): (() => void) => this.faults.add(fault);

  /** From waiting for firmware: with that, or as it was if it has waited for too long. */
  comeBack(): void {
    if (this.comeback === 'without firmware' || !this.bootloader) return;
    this.home.radio.remove(this.bootloader.id);
    this.bootloader = undefined;
    this.record.isInBootloader = false;
    this.home.radio.add(this.antenna);
    if (this.comeback === 'as a stranger') this.changeUuid();
    if (this.comeback === 'as a new device' || this.comeback === 'as a stranger') this.peripheral.reset();
    this.start();
    if (this.comeback === 'silent') this.power(false);
    this.antenna.offersMesh = this.comeback !== 'without mesh service';
    this.home.changed(this);
  }

  /** Takes the device out of the home. */
  leave(): void {
    this.power(false);
    this.leaveAir();
    this.home.radio.remove(this.bootloader?.id ?? this.id);
  }

  /** It has power, and its own firmware works. */
  get isRunning(): boolean {
    return this.isPowered && !this.bootloader;
  }

  private start(): void {
    this.antenna.offersMesh = true;
    this.appliance = this.createAppliance();
    this.wake();
    this.appliance.poweredUp();
  }

  private halt(): void {
    this.appliance.clock.stop();
    this.peripheral.node?.stop();
    this.disconnect();
  }

  private use(action: keyof Control & string, which: number | string = 0, amount = 0): void {
    const able = this.controls.filter((control) => control[action]);
    const control = typeof which === 'number' ? able[which] : able.find(({ name }) => name === which);
    if (!control) throw new Error(`${this.name} has no such control: ${action} ${which}`);
    if (!this.isRunning) return;
    this.wake();
    (control[action] as (amount: number) => void)(amount);
    this.home.changed(this);
  }

  private receive(message: NodeMessage): void {
    if (!this.isRunning) return;
    this.stayAwake(AFTER_MESSAGE);
    this.appliance.receive(message);
  }

  private stayAwake(milliseconds: number): void {
    if (!this.appliance.facts.needsAttention) return;
    this.wakefulness.runAtLeast(milliseconds);
    this.home.changed(this);
  }

  private drawAttention(seconds: number): void {
    this.attention.run(seconds * 1000);
    // It may sleep soon after the attention ends, even if that is sooner than a press would allow.
    this.wakefulness.run(Math.max(seconds * 1000, AFTER_MESSAGE));
    this.home.changed(this);
  }

  private setNode(node: MeshNodeState | undefined): void {
    const { record } = this;
    if (node && !record.node) {
      this.silence.run(this.joiningTime);
      this.stayAwake(AWAKE_TIME + this.joiningTime);
    }
    record.node = node;
    if (!node) this.startAnew();
    this.home.storeDevice(this);
  }

  private startAnew(): void {
    this.record.memory = restarted(this.record.memory.settings);
    this.record.isProxy = true;
    this.appliance.clock.stop();
    this.appliance = this.createAppliance();
  }

  private subscribe(): void {
    const { node } = this.peripheral;
    node?.subscriptions.clear();
    for (const group of this.appliance.groups) node?.subscriptions.add(group);
  }

  private startBootloader(): void {
    const { record, home } = this;
    this.halt();
    home.radio.remove(this.id);
    const isFoundByPhones = () => this.isPowered && this.reached === 'by everybody';
    this.bootloader = new Bootloader(this.name, record, home.clock, isFoundByPhones, () => this.comeBack());
    home.radio.add(this.bootloader);
    record.isInBootloader = true;
    home.changed(this);
  }

  private changeUuid(): void {
    this.uuid[15]! ^= 1;
    this.record.uuid = toHex(this.uuid);
  }

  private fateOf(message: AccessMessage, destination: number): Fate {
    const name = message.opcode.debugDescription;
    const own = this.faults.meet(name, {
      property: 'propertyId' in message ? Number(message.propertyId) : undefined,
      chunk: 'chunk' in message ? Number(message.chunk) : undefined,
    });
    const fault = own ?? this.home.accident(`${name} ${toHex(message.payload)} to ${destination}`);
    if (fault === 'drop the link') this.home.disconnectPhones();
    return fault ? FATES[fault] : 'normal';
  }

  private createAppliance(): Appliance {
    const { record, home } = this;
    const node = () => this.peripheral.node;
    const later = (action: () => void) => {
      setTimeout(() => this.isRunning && action());
    };
    const host: ApplianceHost = {
      get address() {
        return record.node?.address;
      },
      get applicationKeys() {
        return record.node?.applicationKeys ?? [];
      },
      addApplicationKey: (index, key) => node()?.addApplicationKey(index, Uint8Array.from(key)),
      removeApplicationKey: (index) => node()?.removeApplicationKey(index),
      send: (message) => this.send(message),
      fateOf: (message, destination) => this.fateOf(message, destination),
      subscriptionsChanged: () => this.subscribe(),
      proxyChanged: (isOn) => {
        record.isProxy = isOn;
        if (!isOn) later(() => this.disconnect());
      },
      changed: () => home.changed(this),
      drawAttention: (seconds) => this.drawAttention(seconds),
      radiate: (telegram) => home.radiate(telegram),
      leaveNetwork: () => later(() => this.peripheral.reset()),
      startBootloader: () => later(() => this.startBootloader()),
    };
    return new Appliance(record.type, record.memory, host, home.clock);
  }

  private send(message: NodeMessage): void {
    const { node } = this.peripheral;
    if (!node || !this.isHeard) return;
    this.home.log.add(message);
    // A device gives up messages that nobody confirms, as when its power goes.
    node.send(message).catch(() => {});
  }
}
