/*
 * Offers the shared ConnectionManager to effect programs, bound to the id of one peripheral. The
 * connection and its state live in the manager, so several of these objects look at the same one.
 * A program usually connects first and then runs inside withConnection, which races it against
 * disconnectSignal.
 */
import { Data, Effect, Stream } from 'effect';
import { streamFromObservable } from '../phone/streamFromObservable';
import type { ConnectionError, ConnectionManager } from './ConnectionManager';
import type { ConnectionState } from './ConnectionState';

export class ConnectionDisconnectError extends Data.TaggedError('ConnectionDisconnectError') {}

/** The connection to one known peripheral, for effect programs. */
export class Connection {
  constructor(
    private readonly ctx: { connectionManager: ConnectionManager },
    readonly target: string,
  ) {}

  get state(): ConnectionState {
    return this.ctx.connectionManager.state;
  }

  /**
   * The manager holds one connection for everybody, so being connected to another peripheral
   * counts as false.
   */
  get isConnected(): boolean {
    return this.state.type === 'connected' && this.state.peripheral.id === this.target;
  }

  connect(): Effect.Effect<string, ConnectionError> {
    return this.ctx.connectionManager.connect(this.target);
  }

  /**
   * Takes a new turn in the manager and ends the connection it has, without comparing it to
   * target.
   */
  disconnect(): Effect.Effect<void> {
    return this.ctx.connectionManager.disconnect();
  }

  /** Succeeds when the peripheral has disconnected, also if that was the last thing that happened. */
  disconnectSignal(): Effect.Effect<void> {
    // Only an end with the reason disconnect counts. A failed attempt ends with the reason error,
    // names no peripheral, and leaves this waiting.
    return streamFromObservable(this.ctx.connectionManager.rxState).pipe(
      Stream.filter(
        (state) =>
          state.type === 'idle' && state.reason === 'disconnect' && state.lastPeripheral.id === this.target,
      ),
      Stream.runHead,
      Effect.asVoid,
    );
  }

  /** Interrupts the program when the peripheral disconnects. */
  withConnection<Value, Failure, Services>(
    program: Effect.Effect<Value, Failure, Services>,
  ): Effect.Effect<Value, Failure | ConnectionDisconnectError, Services> {
    // The last state counts too, so a program that starts while the target's former disconnect is
    // still the current state can lose at once. Connect before.
    const lost = this.disconnectSignal().pipe(Effect.andThen(Effect.fail(new ConnectionDisconnectError())));
    // raceFirst settles with whichever side ends first, also by failure, and interrupts the other.
    // A plain race would wait for a success, and the lost side can only fail.
    return Effect.raceFirst(program, lost);
  }
}
