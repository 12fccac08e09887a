import partition from 'lodash/partition';
import { Subscription } from 'rxjs';
import type { ToldMessage } from '@/bluetooth-mesh/MeshBridge';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { isUnicast } from '@/bluetooth-mesh/stack/addresses';
import { Transition } from '@/bluetooth-mesh/values/Transition';
import { isLikelySoundProxy, isPermanentPowerType, mayBeActuator } from '@/catalogue/deviceTypes';
import { MeshSendTimeoutError } from '@/core/services/meshErrors';
import { stdlib } from '@/core/stdlib/stdlib';
import type { Device } from '@/devices/model/Device';
import { isSimilarLight } from '@/devices/parts/output/isSimilarLight';
import { type Command, isCommand, messageIn } from '@/mesh/messages/Command';
import type { MeshDbNode } from '@/mesh/nodes/MeshDbNode';
import type { Network } from '../networks/Network';

/** After a message, so that a finger on a slider or a button that is held asks once: its messages come closer together. */
const SETTLING = 600;
/** For which motors run that nobody stops. */
const LONGEST_PULSE = 2000;
/** In which a device is asked twice. */
const ANSWER_TIMEOUT = 2400;
/** After which a silent one is asked again; each time it takes twice as long, up to the longest. */
const FIRST_PAUSE = 10_000;
const LONGEST_PAUSE = 5 * 60_000;
const LONGEST_INQUIRY = 20_000;
const MOMENT = 100;
/** From one question to the next while the phone can't hear what others tell the devices. */
const ROUND_PAUSE = 1500;
/**
 * The same while nothing happens, and where it hears all but what some lamps are told by the phones that are connected to
 * them. Each question uses up a message number, also on a tablet that shows the app all year.
 */
const RARE_ROUND_PAUSE = 5000;
/** For so long after another phone was heard, or anything has happened: time to go round once. */
const COMPANY = 3 * 60_000;
/** After which somebody may ask again where answers got lost: a mesh that is told too much needs silence. */
const LONGEST_ROUND_PAUSE = 12_000;
/** After which a question is asked again that the phone's Bluetooth has refused. */
const REFUSAL = 2000;
/** Devices that are asked at the same time: one that has no power must not hold up the others. */
const WORKERS = 4;
/** One of so many questions may go to a silent device while others wait. */
const SILENT_TURN = 10;

/** In milliseconds. */
const durationOf = (message: AccessMessage, field: 'transition' | 'remainingTime'): number => {
  const { [field]: transition } = message as { [name in typeof field]?: Transition };
  return (transition && Transition.milliseconds(transition)) ?? 0;
};

/** A port that always has power can't be asked. */
const canBeAsked = ({ type }: Device): boolean => mayBeActuator(type) && !isPermanentPowerType(type);

/** Whoever sets clocks is about to plan nothing. */
const isAboutTime = (message: AccessMessage): boolean =>
  [
    Messages.isTimeGet,
    Messages.isTimeSet,
    Messages.isTimeStatus,
    Messages.isTimeZoneSet,
    Messages.isTimeZoneStatus,
  ].some((isKind) => isKind(message));

const nameOf = (destination: number): string => `message to ${destination}`;
const returnOf = ({ id }: MeshDbNode): string => `return of ${id}`;

/**
 * Asks devices what they do whenever that may have changed, since few of them tell it by themselves: after messages to
 * them, whoever has sent these, and when somebody comes to look at them. Who confirms what he was told isn't asked.
 */
export class StateInquiry {
  /** Whoever became due last matters most, and comes first. */
  private due = new Set<Device>();
  /** They have hardly changed, and are asked when nobody else is due. */
  private unlikely = new Set<Device>();
  private latestCommand = '';
  private readonly timers = new Map<string, ReturnType<typeof setTimeout>>();
  /** How long silent nodes were left alone the last time. */
  private readonly pauses = new Map<MeshDbNode, number>();
  /** They have yet to say what they do, since there is a connection or since they were silent. */
  private unknown = new Set<Device>();
  /** Others have told them something. Whether they had power then, their next answer tells. */
  private readonly toldByOthers = new Set<Device>();
  /** They have answered before the phone heard all. Others may have told them something in between. */
  private readonly early = new Set<Device>();
  private subscription = Subscription.EMPTY;
  private lastInRound?: string;
  private workers = 0;
  private questions = 0;
  /** At this moment, with the end of each question. */
  private readonly asked = new Map<Device, Promise<void>>();
  /** Somebody is there to whom it matters. */
  isWanted = false;
  /** Whose page is open. It matters most, also if it is silent. */
  watchedId?: string;
  /** When another phone was heard last since the network was opened. What it tells its own proxy, nobody else hears. */
  private companyAt?: number;
  /** When something has changed last, or somebody has opened a page. */
  private activeAt = 0;

  constructor(private readonly network: Network) {}

  /** The network is connected. */
  start(): void {
    this.stop();
    this.subscription = this.network.bleMeshLibrary.rxTold.subscribe((message) => this.overhear(message));
    this.unknown = new Set(this.network.deviceStore.devices.filter(canBeAsked));
    this.goRound(ROUND_PAUSE);
  }

  /**
   * Nobody tells the phone what others do, so it asks one device after the other for as long as somebody looks. Where it hears
   * all, that ends a while after the last other phone.
   */
  private goRound(pause: number): void {
    const { subscription } = this;
    this.setTimer('round', pause, async () => {
      const { bleMeshLibrary, deviceStore } = this.network;
      const { hearsAll } = bleMeshLibrary;
      if (hearsAll) {
        this.ask([...this.early], () => false);
        this.early.clear();
      }
      if (hearsAll && Date.now() - (this.companyAt ?? 0) > COMPANY) return;
      const devices = deviceStore.devices.filter(({ node }) => !hearsAll || !isLikelySoundProxy(node.type));
      const device = this.isWanted && !this.isAsking ? this.nextInRound(devices) : undefined;
      if (device) await this.inquire(device);
      if (subscription.closed) return;
      const isQuiet = Date.now() - this.activeAt > COMPANY;
      const usual = hearsAll || isQuiet ? RARE_ROUND_PAUSE : ROUND_PAUSE;
      this.goRound(device?.node.isSilent ? Math.min(2 * pause, LONGEST_ROUND_PAUSE) : usual);
    });
  }

  /** More may follow: somebody is there. */
  noteActivity(): void {
    this.activeAt = Date.now();
  }

  /** Silent ones aside, which nobody waits for. */
  private get isAsking(): boolean {
    return [...this.due, ...this.unlikely, ...this.asked.keys()].some(({ node }) => !node.isSilent);
  }

  /** Resolves when all that were to be asked have answered, or it takes too long, or somebody has a reason not to wait. */
  async untilKnown(patience = LONGEST_INQUIRY, isUrgent = () => false): Promise<void> {
    const end = Date.now() + patience;
    while (this.isAsking && Date.now() < end && !isUrgent()) await stdlib.promise.timeout(MOMENT);
  }

  private nextInRound(devices: readonly Device[]): Device | undefined {
    const candidates = devices.filter((device) => canBeAsked(device) && !device.node.isSilent);
    const last = candidates.findIndex(({ id }) => id === this.lastInRound);
    const device = candidates[(last + 1) % candidates.length];
    this.lastInRound = device?.id;
    return device;
  }

  ask(devices: readonly Device[], isLikely: (device: Device) => boolean = () => true): void {
    if (!this.network.link.isConnected || !this.isWanted) return;
    const [likely, unlikely] = partition(devices.filter(canBeAsked), isLikely);
    this.due = new Set([...likely, ...this.due]);
    this.unlikely = new Set([...this.unlikely, ...unlikely]);
    // Those at work have taken theirs off the list.
    const wanted = Math.max(this.workers + this.due.size, Math.min(this.unlikely.size, 1));
    // Without a connection they end at once: there may be none any more after the first question.
    for (let missing = Math.min(WORKERS, wanted) - this.workers; missing > 0; missing -= 1) void this.work();
  }

  /** The devices change now, and go on changing for so many milliseconds. Who they are is looked up afterwards. */
  expectChange(
    name: string,
    devices: () => readonly Device[],
    duration = 0,
    isLikely?: (device: Device) => boolean,
  ): void {
    this.noteActivity();
    const ask = (changed = devices()) => {
      // Those that are still being told may confirm it, and then there is nothing to ask. A finger goes on changing them.
      const [told, others] = partition(
        changed,
        ({ node, commands }) => node.mesh.isTelling || commands.areAhead,
      );
      this.ask(others, isLikely);
      if (told.length > 0) this.setTimer(name, SETTLING, () => ask(told));
    };
    // What they do now would be outdated at once.
    if (this.due.size > 0) for (const device of devices()) this.due.delete(device);
    this.setTimer(name, SETTLING, ask);
    if (duration > 0) this.setTimer(`end of ${name}`, duration + SETTLING, ask);
  }

  /** The device has said what it makes of a command: at most the end of a fade is left to ask. */
  settle(device: Device, status: AccessMessage): void {
    const remaining = durationOf(status, 'remainingTime');
    const name = nameOf(device.deviceMeshAddress.asNumber);
    this.clearTimer(name);
    this.due.delete(device);
    if (remaining > 0) this.setTimer(`end of ${name}`, remaining + SETTLING, () => this.ask([device]));
    this.awaitEnd(device);
  }

  /**
   * They were silent. `known` has just said what it does, and isn't asked for it again: where a mesh has so much to pass on
   * that answers are late, that would keep it busy for minutes.
   */
  welcomeBack(devices: readonly Device[], known?: Device): void {
    if (known) {
      this.unknown.delete(known);
      this.pauses.delete(known.node);
      this.clearTimer(returnOf(known.node));
      this.awaitEnd(known);
    }
    this.ask(devices.filter((device) => device !== known));
  }

  /** Others may act, too. */
  get mayHaveCompany(): boolean {
    return this.companyAt !== undefined || !this.network.bleMeshLibrary.hearsAll;
  }

  /** It is yet to say what it makes of what others have told it, or may have told it while the phone was away. */
  isInQuestion(device: Device): boolean {
    return this.toldByOthers.has(device) || this.isUnknown(device);
  }

  /** This phone tells them what to do, which counts more than what they did before. */
  noteTold(devices: readonly Device[]): void {
    for (const device of devices) this.unknown.delete(device);
  }

  /** Somebody may have been at the wall switch while the phone was away, and it is yet to be asked. */
  isUnknown = (device: Device): boolean =>
    this.network.link.isConnecting || (this.unknown.has(device) && !device.node.isSilent);

  /** The same, or it is silent. Those that nobody looks at are never asked. */
  isUnheard(device: Device): boolean {
    return this.network.link.isConnecting || (this.isWanted && this.unknown.has(device));
  }

  stop(): void {
    this.subscription.unsubscribe();
    for (const timer of this.timers.values()) clearTimeout(timer);
    this.timers.clear();
    this.due.clear();
    this.unlikely.clear();
    this.toldByOthers.clear();
    this.early.clear();
    this.pauses.clear();
  }

  private overhear({ source, destination, pdu }: ToldMessage): void {
    const message = messageIn(pdu);
    if (source !== undefined && [source, destination].some((address) => this.isOther(address))) {
      this.companyAt = Date.now();
      this.noteActivity();
      if (!this.timers.has('round')) this.goRound(RARE_ROUND_PAUSE);
      if (!message || !isAboutTime(message)) this.network.networkTaskScheduler.check.noteCompany();
    }
    if (!message) return;
    if (isCommand(message)) {
      if (source !== undefined)
        for (const device of this.network.link.devicesChangedBy([message, destination]))
          if (!device.node.isSilent) this.toldByOthers.add(device);
      if (source !== undefined && this.nodeAt(source))
        this.network.groupStore.findGroupAt(destination)?.noteUse();
      this.awaitEffect(message, destination);
    } else if (source !== undefined && destination !== this.network.numbers.provisionerMeshAddress.asNumber) {
      this.takeAnswerToOthers(source, message);
    }
  }

  private awaitEffect(command: Command, destination: number): void {
    const name = nameOf(destination);
    const latest = `${command.transactionId} to ${destination}`;
    const isRepeated = latest === this.latestCommand && this.timers.has(name);
    this.latestCommand = latest;
    if (isRepeated) return;
    const scene = 'sceneNumber' in command ? Number(command.sceneNumber) : undefined;
    this.expectChange(
      name,
      () => this.devicesAt(destination),
      durationOf(command, 'transition'),
      ({ place }) => scene === undefined || place.heldScenes.has(scene),
    );
  }

  /** The proxy keeps to itself what another phone tells it, but not what it answers. */
  private takeAnswerToOthers(source: number, message: AccessMessage): void {
    const node = this.nodeAt(source);
    // Its clock has stopped: it was without power, and may do something else now.
    if (Messages.isTimeStatus(message) && !message.taiSeconds) {
      this.expectChange(`start of ${source}`, () => this.devicesAt(source));
      if (node) this.network.networkTaskScheduler.clocks.noteStop(node);
    }
    const device = node?.speakerAt(source);
    if (!device) return;
    // Whether that is older than what this phone has just told the device can't be known.
    if (device.commands.areAhead) this.expectChange(`answer of ${source}`, () => [device]);
    device.mesh.takeReportedState(message);
    this.awaitEnd(device);
  }

  private clearTimer(name: string): void {
    clearTimeout(this.timers.get(name));
    this.timers.delete(name);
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
    const group = groupStore.findGroupAt(address);
    if (group) return group.members.actuators;
    const node = this.nodeAt(address);
    return deviceStore.actuatorDevices.filter((device) => device.node === node);
  }

  private isOther(address: number): boolean {
    const own = this.network.numbers.provisionerMeshAddress.asNumber;
    return isUnicast(address) && address !== own && !this.nodeAt(address);
  }

  private nodeAt(address: number): MeshDbNode | undefined {
    return this.network.deviceStore.nodes.find(({ elements }) =>
      elements.some(({ elementMeshAddress }) => elementMeshAddress.asNumber === address),
    );
  }

  private async work(): Promise<void> {
    this.workers += 1;
    try {
      for (let device = this.next(); device && this.network.link.isConnected; device = this.next()) {
        await this.inquire(device);
      }
    } finally {
      this.workers -= 1;
    }
  }

  /** One worker is enough for those that have hardly changed. Who is silent comes last, since it takes longest to ask. */
  private next(): Device | undefined {
    const waiting = [...this.due, ...(this.workers > 1 ? [] : this.unlikely)];
    const free = waiting.filter((device) => !this.asked.has(device));
    const [silent, heard] = partition(free, ({ id, node }) => node.isSilent && id !== this.watchedId);
    this.questions += 1;
    // Where the others change all the time, nobody would notice that one has come back.
    const isTurnOfSilent = heard.length === 0 || this.questions % SILENT_TURN === 0;
    return (isTurnOfSilent ? silent.at(-1) : undefined) ?? heard[0];
  }

  /** Afterwards the app knows what the device does, or that it is silent. */
  inquire(device: Device): Promise<void> {
    this.due.delete(device);
    this.unlikely.delete(device);
    const present = this.asked.get(device);
    // It may have answered before it heard what others tell it.
    if (present && !this.toldByOthers.has(device)) return present;
    const question = this.question(device).finally(() => {
      if (this.asked.get(device) === question) this.asked.delete(device);
      // It may have changed since, and nobody else has taken it on meanwhile.
      this.ask([]);
    });
    this.asked.set(device, question);
    return question;
  }

  private async question(device: Device): Promise<void> {
    const { node, output, value } = device;
    const start = Date.now();
    const isOutdated = device.commands.watch();
    const { looksOn } = output;
    const urgency = this.isUnheard(device) ? 'look' : 'question';
    const failure = await output.queryStatus(ANSWER_TIMEOUT, urgency).then(
      () => undefined,
      (error: unknown) => error,
    );
    const hasAnswered = failure === undefined;
    // Colours that run are another one each time.
    if (!isSimilarLight(device.value, value) && !output.colorRun) this.noteActivity();
    // Without a connection nobody knows. The next one asks all.
    if (!this.network.link.isConnected) return;
    if (failure instanceof MeshSendTimeoutError) {
      this.setTimer(`refused question to ${device.id}`, REFUSAL, () => this.ask([device]));
      return;
    }
    // Somebody has told it something else before it could answer, after which it is asked again.
    if (!hasAnswered && isOutdated()) return;
    // It had no power when it was asked. Since it has come back, it is asked once more.
    if (!hasAnswered && node.returnedAt > start) return;
    const wasTold = this.toldByOthers.delete(device);
    if (wasTold && hasAnswered) device.commands.noteOthers();
    const isSurprising = output.looksOn !== looksOn && !wasTold && !this.unknown.has(device);
    if (isSurprising && !isOutdated()) this.listenTo(device);
    node.setSilent(!hasAnswered);
    if (hasAnswered) this.unknown.delete(device);
    else this.unknown.add(device);
    if (hasAnswered && !this.network.bleMeshLibrary.hearsAll) this.early.add(device);
    if (hasAnswered) this.pauses.delete(node);
    else this.awaitReturn(device);
    this.awaitEnd(device);
  }

  /** Somebody uses a switch that the phone doesn't hear, and may do so again. */
  private listenTo(device: Device): void {
    const { groupStore, bleMeshLibrary } = this.network;
    for (const group of groupStore.groups) if (group.members.has(device)) group.noteUse();
    bleMeshLibrary.groupsChanged();
  }

  /** It may have power again, or its answer was lost. Once it is heard, all that it carries is asked. */
  private awaitReturn(device: Device): void {
    const { node } = device;
    for (const part of node.devices) {
      // Its page may have been opened since it was asked.
      if (part.id !== this.watchedId) this.due.delete(part);
      this.unlikely.delete(part);
      this.toldByOthers.delete(part);
    }
    const name = returnOf(node);
    // Whoever asks it in between doesn't put that off.
    if (this.pauses.has(node) && this.timers.has(name)) return;
    const pause = Math.min((this.pauses.get(node) ?? FIRST_PAUSE / 2) * 2, LONGEST_PAUSE);
    this.pauses.set(node, pause);
    this.setTimer(name, pause, () => this.ask([device]));
  }

  private awaitEnd(device: Device): void {
    if (!device.family.stopsByItself || !device.output.isSurelyOn) return;
    this.setTimer(`end of ${device.id}`, LONGEST_PULSE, () => this.ask([device]));
  }
}
