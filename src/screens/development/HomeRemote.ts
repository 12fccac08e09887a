/*
 * Sends on/off messages to the devices of one network and collects the states they report.
 * Incoming messages pass through the listener, which records each status in an observable map and
 * then announces its sender to a waiting switch command. Listening has to begin before a command
 * is sent, as without it no answer arrives and the command times out.
 */
import { Effect } from 'effect';
import { observable, runInAction } from 'mobx';
import { filter, firstValueFrom, Subject, timeout } from 'rxjs';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { ApplicationKey } from '@/bluetooth-mesh/values/ApplicationKey';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshService } from '@/core/services/MeshService';
import type { NetworkDocument } from '@/mesh/formats/networkDocument';

/**
 * In milliseconds, as is the follow time.
 */
const ANSWER_TIMEOUT = 3000;
/** Somebody else's command, such as that of a wall switch, leaves the devices time to follow it. */
const FOLLOW_TIME = 300;

/** Switches the devices of a network, and knows what they reported. */
export class HomeRemote {
  /** Whether a device is on, by its mesh address. */
  readonly reported = observable.map<number, boolean>();
  /**
   * Carries the addresses of senders. A Subject doesn't replay, so a waiter hears only reports
   * that come after it subscribed.
   */
  private readonly reports = new Subject<number>();
  private readonly key: ApplicationKey;
  private readonly everybody: number | undefined;
  private transaction = 0;

  /**
   * Expects at least one application key and uses the first for all messages.
   */
  constructor({ appKeys, kvo_groups }: Pick<NetworkDocument, 'appKeys' | 'kvo_groups'>) {
    this.key = ApplicationKey.fromJSON(appKeys[0]!);
    this.everybody = kvo_groups.find(({ type }) => type === 'all')?.multicastAddress;
  }

  /** Answers the function that ends it. */
  listen(): () => void {
    const listener = (message: AccessMessage) => this.receive(message);
    runPromiseSafe(MeshService.use((mesh) => Effect.sync(() => mesh.addMessageListener(listener))));
    return () => {
      runPromiseSafe(MeshService.use((mesh) => Effect.sync(() => mesh.removeMessageListener(listener))));
    };
  }

  /** Lets every device report. */
  async ask(): Promise<void> {
    // Without a group of type `all` there is nobody to address: nothing is sent and the call still
    // resolves.
    if (this.everybody !== undefined) await this.send(this.everybody, Messages.GenericOnOffGet());
  }

  /** Rejects when the device doesn't answer. */
  async switch(address: number, isOn: boolean): Promise<void> {
    // Subscribes before the message goes out, so that a quick answer isn't missed. The timeout
    // starts here too and so includes the time for sending.
    const answer = firstValueFrom(
      this.reports.pipe(
        filter((source) => source === address),
        timeout(ANSWER_TIMEOUT),
      ),
    );
    // The transaction number of a Generic OnOff message is one byte, so 255 is followed by 0. A
    // new number marks a new command rather than a repeat of the last.
    this.transaction = (this.transaction + 1) % 256;
    await Promise.all([answer, this.send(address, Messages.GenericOnOffSet(isOn, this.transaction))]);
  }

  private receive(message: AccessMessage): void {
    const source = message.source?.asNumber;
    if (Messages.isGenericOnOffStatus(message) && source !== undefined) {
      // While a device is still changing, its target says where it will end up, so that counts
      // before the present state.
      runInAction(() => this.reported.set(source, message.target ?? message.present));
      this.reports.next(source);
    } else if (Messages.isGenericOnOffSetUnacknowledged(message)) {
      // Nobody waits for this request, so a failure is dropped here instead of becoming an
      // unhandled rejection.
      setTimeout(() => this.ask().catch(() => {}), FOLLOW_TIME);
    }
  }

  private send(destination: number, { opcode, payload }: AccessMessage): Promise<void> {
    return runPromiseSafe(
      MeshService.use((mesh) => mesh.send(destination, opcode.value, payload, false, [...this.key.raw])),
    );
  }
}
