import { Data, Effect } from 'effect';
import { BehaviorSubject, queueScheduler } from 'rxjs';
import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { ConnectionEvent } from '@/bluetooth-mesh/client/events';
import { Logger } from '@/core/logger/Logger';
import type { ScanAdvertisement } from '../scan/ScanAdvertisement';
import {
  type ConnectionPeripheral,
  type ConnectionState,
  parseConnectionPeripheral,
} from './ConnectionState';

export type ConnectionLibrary = Pick<
  BleMeshLibrary,
  'connectDevice' | 'disconnect' | 'rxConnectionEventsShared'
>;

export class ConnectionError extends Data.TaggedError('ConnectionError') {}

interface Request<Result> {
  resolve(result: Result): void;
  reject(reason: unknown): void;
}

const logger = new Logger('mgr:connection', { level: 'trace' });

export const DISCONNECTING = 'disconnecting';

/** The phone's one connection to a mesh device, whoever asked for it. Its state follows the library's events only. */
export class ConnectionManager {
  readonly rxState = new BehaviorSubject<ConnectionState>({ type: 'idle', reason: 'unknown' });
  /** That of the latest connect request, while its connection lasts. */
  advertisement?: ScanAdvertisement;
  private connectRequest?: Request<string>;
  private disconnectRequests: (() => void)[] = [];
  /** Counts what callers ask for: a connect that still waits for a former connection to end may be outdated. */
  private requests = 0;
  /** Counts those who wanted the connection for themselves. Only the latest has it, or gets it. */
  turn = 0;

  constructor(private readonly bleMeshLibrary: ConnectionLibrary) {
    bleMeshLibrary.rxConnectionEventsShared.subscribe((event) => this.handleEvent(event));
  }

  get state(): ConnectionState {
    return this.rxState.value;
  }

  /** The connection is about to end, which the state tells only when it has. */
  get isDisconnecting(): boolean {
    return this.disconnectRequests.length > 0;
  }

  /** Whoever has the connection, or waits for it, loses it to the caller. */
  takeTurn(): number {
    this.turn++;
    return this.turn;
  }

  /** Resolves with the peripheral's id once the connection can be used. A former connection ends first. */
  async connectAsync(id: string, advertisement?: ScanAdvertisement, turn = this.takeTurn()): Promise<string> {
    this.advertisement = advertisement;
    if (this.state.type !== 'idle') {
      const ended = this.disconnectAsync(turn);
      const request = this.requests;
      await ended;
      if (request !== this.requests) throw DISCONNECTING;
      return this.connectAsync(id, advertisement, turn);
    }
    this.requests++;
    return new Promise((resolve, reject) => {
      this.connectRequest?.reject(DISCONNECTING);
      this.connectRequest = { resolve, reject };
      this.bleMeshLibrary.connectDevice(id);
    });
  }

  /** Resolves when there is no connection any more. Those who name their turn leave the connection of others alone. */
  async disconnectAsync(turn = this.takeTurn()): Promise<void> {
    if (turn !== this.turn) return;
    this.requests++;
    if (this.state.type === 'idle') return;
    this.connectRequest?.reject(DISCONNECTING);
    this.connectRequest = undefined;
    await new Promise<void>((resolve) => {
      this.disconnectRequests.push(resolve);
      this.bleMeshLibrary.disconnect();
    });
  }

  connect(id: string): Effect.Effect<string, ConnectionError> {
    return Effect.tryPromise({ try: () => this.connectAsync(id), catch: () => new ConnectionError() });
  }

  disconnect(): Effect.Effect<void> {
    return Effect.promise(() => this.disconnectAsync());
  }

  private handleEvent({ type, data }: ConnectionEvent): void {
    const peripheral = parseConnectionPeripheral(data);
    switch (type) {
      case 'onDeviceConnecting':
      case 'onDeviceConnected':
      case 'onServicesDiscovered':
        this.setState({ type: 'connecting', peripheral });
        break;
      case 'onDeviceReady':
        this.setState({ type: 'connected', peripheral });
        this.connectRequest?.resolve(data.id);
        this.connectRequest = undefined;
        break;
      case 'onDeviceDisconnected':
        this.end({ type: 'idle', reason: 'disconnect', lastPeripheral: peripheral }, peripheral);
        break;
      case 'onError':
      case 'onDeviceNotSupported':
      case 'onDeviceFailedToConnect':
        this.end({ type: 'idle', reason: 'error' }, peripheral);
        break;
      default:
        logger.error(`ignored: ${type}`);
        this.advertisement = undefined;
    }
  }

  /** Those who hear of the end may ask for a connection at once, which settles by its own events. */
  private end(state: ConnectionState, peripheral: ConnectionPeripheral): void {
    const { connectRequest, disconnectRequests } = this;
    this.connectRequest = undefined;
    this.disconnectRequests = [];
    this.advertisement = undefined;
    this.setState(state);
    connectRequest?.reject(peripheral);
    for (const resolve of disconnectRequests) resolve();
  }

  /** A state that somebody causes while he hears of another waits until everybody has heard of that one. */
  private setState(state: ConnectionState): void {
    queueScheduler.schedule(() => {
      logger.trace(`set state: ${this.state.type} -> ${state.type}`);
      this.rxState.next(state);
    });
  }
}
