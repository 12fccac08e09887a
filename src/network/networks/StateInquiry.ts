import { Subscription } from 'rxjs';
import type { ToldMessage } from '@/bluetooth-mesh/MeshBridge';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { parseAccessMessage } from '@/bluetooth-mesh/messages/parse';
import { parsePdu } from '@/bluetooth-mesh/messages/pdu';
import { Transition } from '@/bluetooth-mesh/values/Transition';
import { isPermanentPowerType, mayBeActuator } from '@/catalogue/deviceTypes';
import type { Device } from '@/devices/model/Device';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from './Network';

/** After a message, so that a finger on a slider or a button that is held asks once: its messages come closer together. */
const SETTLING = 600;
/** For which motors run that nobody stops. */
const LONGEST_PULSE = 2000;
const ANSWER_TIMEOUT = 1200;
const ATTEMPTS = 2;
/** Devices that are asked at the same time: one that has no power must not hold up the others. */
const WORKERS = 4;

/** In milliseconds; nothing for a message that changes no state. */
function durationOf(message: AccessMessage): number | undefined {
  if (!('transactionId' in message)) return undefined;
  const transition = 'transition' in message ? (message.transition as Transition) : undefined;
  return (transition && Transition.milliseconds(transition)) ?? 0;
}

/**
 * Asks devices what they do whenever that may have changed, since few of them tell it by themselves: after messages to
 * them, whoever has sent these, and when somebody comes to look at them.
 */
export class StateInquiry {
  private readonly due = new Set<Device>();
  private readonly timers = new Map<string, ReturnType<typeof setTimeout>>();
  private subscription = Subscription.EMPTY;
  private workers = 0;
  /** Somebody is there to whom it matters. */
  isWanted = false;

  constructor(private readonly network: Network) {}

  /** The network is connected. */
  start(): void {
    this.stop();
    this.subscription = this.network.bleMeshLibrary.rxTold.subscribe((message) => this.overhear(message));
  }

  ask(devices: readonly Device[]): void {
    if (!this.network.link.isConnected || !this.isWanted) return;
    for (const device of devices) {
      // A port that always has power can't be asked.
      if (mayBeActuator(device.type) && !isPermanentPowerType(device.type)) this.due.add(device);
    }
    while (this.workers < Math.min(WORKERS, this.due.size)) void this.work();
  }

  /** The devices change now, and go on changing for so many milliseconds. Who they are is looked up afterwards. */
  expectChange(name: string, devices: () => readonly Device[], duration = 0): void {
    const ask = () => this.ask(devices());
    // What they do now would be outdated at once.
    if (this.due.size > 0) for (const device of devices()) this.due.delete(device);
    this.setTimer(name, SETTLING, ask);
    if (duration > 0) this.setTimer(`end of ${name}`, duration + SETTLING, ask);
  }

  stop(): void {
    this.subscription.unsubscribe();
    for (const timer of this.timers.values()) clearTimeout(timer);
    this.timers.clear();
    this.due.clear();
  }

  private overhear({ source, destination, pdu }: ToldMessage): void {
    const parts = parsePdu(pdu);
    const message = parts && parseAccessMessage(parts.opcode, parts.payload);
    if (!message) return;
    const duration = durationOf(message);
    if (duration !== undefined) {
      this.expectChange(`message to ${destination}`, () => this.devicesAt(destination), duration);
    } else if (source !== undefined && destination !== this.network.numbers.provisionerMeshAddress.asNumber) {
      this.takeAnswerToOthers(source, message);
    }
  }

  /** The proxy keeps to itself what another phone tells it, but not what it answers. */
  private takeAnswerToOthers(source: number, message: AccessMessage): void {
    // Its clock has stopped: it was without power, and may do something else now.
    if (Messages.isTimeStatus(message) && !message.taiSeconds)
      this.expectChange(`start of ${source}`, () => this.devicesAt(source));
    const device = this.nodeAt(source)?.speakerAt(source);
    if (!device) return;
    device.mesh.takeReportedState(message);
    this.awaitEnd(device);
  }

  private setTimer(name: string, wait: number, act: () => void): void {
    clearTimeout(this.timers.get(name));
    const timer = setTimeout(() => {
      this.timers.delete(name);
      act();
    }, wait);
    this.timers.set(name, timer);
  }

  /** Of an element, or of a group. */
  private devicesAt(address: number): Device[] {
    const { deviceStore, groupStore } = this.network;
    const group = groupStore.groups.find(({ addresses }) =>
      addresses.some(({ asNumber }) => asNumber === address),
    );
    // Once a finger leaves the slider, one more message comes.
    if (group) return group.output.uiIsLightnessChanging ? [] : group.members.actuators;
    const node = this.nodeAt(address);
    return deviceStore.actuatorDevices.filter((device) => device.node === node);
  }

  private nodeAt(address: number): MeshDbNode | undefined {
    return this.network.deviceStore.nodes.find(({ elements }) =>
      elements.some(({ elementMeshAddress }) => elementMeshAddress.asNumber === address),
    );
  }

  private async work(): Promise<void> {
    this.workers += 1;
    try {
      for (let [device] = this.due; device && this.network.link.isConnected; [device] = this.due) {
        this.due.delete(device);
        await this.inquire(device);
      }
    } finally {
      this.workers -= 1;
    }
  }

  /** Afterwards the app knows what the device does, or that it is silent. */
  async inquire(device: Device): Promise<void> {
    const { node, output } = device;
    let hasAnswered = false;
    for (let attempt = 0; attempt < ATTEMPTS && !hasAnswered; attempt++) {
      hasAnswered = await output.queryStatus(ANSWER_TIMEOUT).then(
        () => true,
        () => false,
      );
    }
    // Without a connection nobody knows.
    if (!this.network.link.isConnected) return;
    node.setSilent(!hasAnswered);
    this.awaitEnd(device);
  }

  private awaitEnd(device: Device): void {
    if (!device.family.stopsByItself || !device.output.isDeviceOn) return;
    this.setTimer(`end of ${device.id}`, LONGEST_PULSE, () => this.ask([device]));
  }
}
