import type { Subscription } from 'rxjs';
import type { ToldMessage } from '@/bluetooth-mesh/MeshBridge';
import { parseAccessMessage } from '@/bluetooth-mesh/messages/parse';
import { parsePdu } from '@/bluetooth-mesh/messages/pdu';
import { Transition } from '@/bluetooth-mesh/values/Transition';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import type { Device } from '@/devices/model/Device';
import type { Network } from './Network';

/** After a message, so that a finger on a slider or a button that is held asks once. */
const SETTLING = 300;
const ANSWER_TIMEOUT = 1200;
const ATTEMPTS = 2;
/** Devices that are asked at the same time: one that has no power must not hold up the others. */
const WORKERS = 4;

/** In milliseconds; nothing for a message that changes no state. */
function durationOf(pdu: Uint8Array): number | undefined {
  const parts = parsePdu(pdu);
  const message = parts && parseAccessMessage(parts.opcode, parts.payload);
  if (!message || !('transactionId' in message)) return undefined;
  const transition = 'transition' in message ? (message.transition as Transition) : undefined;
  return (transition && Transition.milliseconds(transition)) ?? 0;
}

type View = () => readonly Device[];

const actuatorsIn = (views: Iterable<View>): Device[] =>
  [...new Set([...views].flatMap((view) => view()))].filter((device) =>
    deviceFormatter.getIsActuator(device),
  );

/**
 * Asks the devices that somebody looks at what they do, since few of them tell it by themselves: at first, after each
 * connection, and after messages to them, whoever has sent these.
 */
export class StateInquiry {
  private readonly views = new Set<View>();
  private readonly due = new Set<Device>();
  private readonly timers = new Map<string, ReturnType<typeof setTimeout>>();
  private readonly subscription: Subscription;
  private workers = 0;

  constructor(private readonly network: Network) {
    this.subscription = network.bleMeshLibrary.rxTold.subscribe((message) => this.overhear(message));
  }

  /** For a page that shows what the devices do, until it calls the answer. */
  watch(devices: View): () => void {
    this.views.add(devices);
    this.ask(actuatorsIn([devices]));
    return () => void this.views.delete(devices);
  }

  askAll(): void {
    this.ask(actuatorsIn(this.views));
  }

  /** The devices change now, and go on changing for so many milliseconds. Who they are is looked up afterwards. */
  expectChange(name: string, devices: View, duration = 0): void {
    const ask = () => {
      const watched = new Set(actuatorsIn(this.views));
      this.ask(devices().filter((device) => watched.has(device)));
    };
    this.setTimer(name, SETTLING, ask);
    if (duration > 0) this.setTimer(`end of ${name}`, duration + SETTLING, ask);
  }

  dispose(): void {
    this.subscription.unsubscribe();
    for (const timer of this.timers.values()) clearTimeout(timer);
    this.due.clear();
  }

  private overhear({ destination, pdu }: ToldMessage): void {
    const duration = this.network.isNetworkConnected ? durationOf(pdu) : undefined;
    if (duration === undefined) return;
    this.expectChange(`message to ${destination}`, () => this.devicesAt(destination), duration);
  }

  private setTimer(name: string, wait: number, act: () => void): void {
    clearTimeout(this.timers.get(name));
    const timer = setTimeout(() => {
      this.timers.delete(name);
      act();
    }, wait);
    this.timers.set(name, timer);
  }

  private ask(devices: readonly Device[]): void {
    if (!this.network.isNetworkConnected) return;
    for (const device of devices) this.due.add(device);
    while (this.workers < Math.min(WORKERS, this.due.size)) void this.work();
  }

  /** Of an element, or of a group. */
  private devicesAt(address: number): Device[] {
    const { deviceStore, groupStore } = this.network;
    const group = groupStore.groups.find(({ addresses }) =>
      addresses.some(({ asNumber }) => asNumber === address),
    );
    if (group) return group.actuatorDeviceList;
    const node = deviceStore.nodes.find(({ elements }) =>
      elements.some(({ elementMeshAddress }) => elementMeshAddress.asNumber === address),
    );
    return deviceStore.actuatorDevices.filter((device) => device.node === node);
  }

  private async work(): Promise<void> {
    this.workers += 1;
    try {
      for (let [device] = this.due; device && this.network.isNetworkConnected; [device] = this.due) {
        this.due.delete(device);
        await this.inquire(device);
      }
    } finally {
      this.workers -= 1;
    }
  }

  private async inquire({ node, output }: Device): Promise<void> {
    let hasAnswered = false;
    for (let attempt = 0; attempt < ATTEMPTS && !hasAnswered; attempt++) {
      hasAnswered = await output.queryStatus(ANSWER_TIMEOUT).then(
        () => true,
        () => false,
      );
    }
    // Without a connection nobody knows.
    if (this.network.isNetworkConnected) node.setSilent(!hasAnswered);
  }
}
