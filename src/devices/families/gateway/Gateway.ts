import { Effect, Option } from 'effect';
import { action, actionBound, makeObservable, observable, observableRef, runInAction } from 'mobx';
import {
  catchError,
  concat,
  defer,
  EMPTY,
  filter,
  ignoreElements,
  type Observable,
  repeat,
  type Subscription,
  take,
  timer,
} from 'rxjs';
import { fromUInt8StringWithLength, fromUInt8StringWithLengthArray } from '@/bluetooth-mesh/values/bytes';
import { KvoProperty, type KvoPropertyId } from '@/bluetooth-mesh/values/KvoProperty';
import type { CloudStore } from '@/cloud/CloudStore';
import type { GatewayData } from '@/cloud/client/records';
import { attempt } from '@/core/runtime/attempt';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { untilDone } from '@/core/services/work';
import type { Network } from '@/network/networks/Network';
import type { Device } from '../../model/Device';
import { DevicePart } from '../../parts/DevicePart';
import { GatewayMqtt } from './GatewayMqtt';
import { GatewayNetworkConnection, type GatewayStatus, readGatewayStatus } from './gatewayStatus';

const ids = KvoProperty.ids;

/** In milliseconds, from an answer to the next question. */
const STATUS_PAUSE = 5000;
/** Whoever waits for longer sees what is likely. */
const STATUS_PATIENCE = 1500;
const WIFI_PATIENCE = 15_000;

/**
 * First the network is looked for in the cloud, then the gateway gets the key to its place beside it. It can also have
 * a place beside the network of another account, whose owner has shared the network.
 */
type GatewayConfigState =
  | { readonly state: 'network' | 'token' | 'done' | 'elsewhere' }
  | { readonly state: 'error'; readonly error: unknown };

/** Whether the gateway is on the internet now. One that is `silent` answers no question at all. */
type Uplink = 'online' | 'offline' | 'silent';

/** Connects the network to the internet: to the cloud, and to a broker of its owner's choice. */
export class Gateway extends DevicePart {
  configState: GatewayConfigState;
  /** As it has told last. A gateway that is away keeps its place in the cloud. */
  uplink?: Uplink;
  /** Some Wi-Fi, whose password may be another one by now. */
  knowsWifi = false;
  /** What people type for the gateway. */
  gatewaySsid = '';
  gatewayPassword = '';
  readonly mqtt: GatewayMqtt;
  private configuration?: Promise<void>;
  private statusRequest?: Promise<GatewayStatus | undefined>;

  constructor(device: Device) {
    super(device);
    this.configState = { state: this.syncedToken ? 'done' : 'network' };
    this.mqtt = new GatewayMqtt(device);
    makeObservable(this, {
      configState: observableRef,
      uplink: observable,
      knowsWifi: observable,
      gatewaySsid: observable,
      gatewayPassword: observable,
      setConfigState: action,
      setUplink: action,
      onSetSsid: actionBound,
      onSetPassword: actionBound,
      forgetWifi: actionBound,
    });
  }

  /** Whoever may speak to it in the cloud. */
  get isInCloud(): boolean {
    return this.configState.state === 'done' || this.configState.state === 'elsewhere';
  }

  setConfigState(state: GatewayConfigState): void {
    this.device.logger.debug('cloud configuration', state.state);
    this.configState = state;
  }

  onSetSsid(ssid: string): void {
    this.gatewaySsid = ssid;
  }

  onSetPassword(password: string): void {
    this.gatewayPassword = password;
  }

  /** The password belongs to the Wi-Fi that it was typed for. */
  forgetWifi(): void {
    this.onSetSsid('');
    this.onSetPassword('');
  }

  setUplink(uplink: Uplink | undefined): void {
    this.uplink = uplink;
  }

  /**
   * Nothing from a gateway that doesn't answer, or doesn't know the question. Pages that are opened one after the
   * other wait for the same answer.
   */
  getGatewayStatus(): Promise<GatewayStatus | undefined> {
    this.statusRequest ??= this.readStatus().finally(() => {
      this.statusRequest = undefined;
    });
    return this.statusRequest;
  }

  private async readStatus(): Promise<GatewayStatus | undefined> {
    try {
      const { value } = await this.device.mesh.kvoPropertyGet(ids.GatewayStatus, undefined, this.address);
      const status = readGatewayStatus(value[0] ?? 0);
      this.device.logger.debug('Gateway status', status);
      runInAction(() => {
        this.knowsWifi = status.wifiCredentialsSet;
      });
      return status;
    } catch (error) {
      this.device.logger.debug('no gateway status', error);
      return undefined;
    }
  }

  /** Calls back once the gateway is on the internet. */
  awaitConnection(connected: () => void): Subscription {
    return this.connection.subscribe(connected);
  }

  /**
   * Has the gateway join the Wi-Fi that was typed, and calls back like `awaitConnection`. `failed` isn't the end: the
   * gateway may still get there.
   */
  joinWifi(connected: () => void, failed: () => void): Subscription {
    const written = defer(() => this.setWifiCredentials()).pipe(
      catchError(() => {
        failed();
        return EMPTY;
      }),
      ignoreElements(),
    );
    const joining = concat(written, this.connection).subscribe(connected);
    joining.add(timer(WIFI_PATIENCE).subscribe(failed));
    return joining;
  }

  private get connection(): Observable<unknown> {
    return defer(() => this.isOnline()).pipe(
      repeat({ delay: STATUS_PAUSE }),
      filter((isOnline) => isOnline),
      take(1),
    );
  }

  /** Older gateways have no status: one that answers other questions counts as connected. */
  private async isOnline(): Promise<boolean> {
    const { node, reach } = this.device;
    const isAnswering = await runPromiseSafe(node.mesh.isAnswering());
    // That there is none shows only after several attempts.
    const patience = setTimeout(() => {
      if (this.uplink !== 'offline') this.setUplink('online');
    }, STATUS_PATIENCE);
    // Whoever lacks the gateway's own key can ask for nothing else.
    const status = isAnswering || !node.deviceKey ? await this.getGatewayStatus() : undefined;
    clearTimeout(patience);
    const isOnline = status ? status.networkConnection !== GatewayNetworkConnection.NONE : isAnswering;
    // Without a connection, nobody knows.
    if (reach.isNetworkConnected) {
      this.setUplink(isOnline ? 'online' : status ? 'offline' : 'silent');
    }
    return isOnline;
  }

  async setWifiCredentials(): Promise<void> {
    this.device.logger.debug('set wifi', this.gatewaySsid);
    const credentials = [this.gatewaySsid, this.gatewayPassword];
    await this.write(ids.GatewayWifi, fromUInt8StringWithLengthArray(credentials));
  }

  /**
   * Gives the gateway its place in the cloud, beside the network. Never rejects: `configState` tells how it went. Only
   * one attempt runs at a time. Another account loses the gateway only if this one `takesOver`.
   */
  configure(network: Network, cloudStore: CloudStore, takesOver = false): Promise<void> {
    this.configuration ??= untilDone(
      runPromiseSafe(cloudStore.asUser(this.register(network, cloudStore, takesOver))),
    )
      .catch((error: unknown) => this.setConfigState({ state: 'error', error }))
      .finally(() => {
        this.configuration = undefined;
      });
    return this.configuration;
  }

  /** Finds out whether a gateway that is in the cloud is so for the account that is logged in. */
  async checkAccount(network: Network, cloudStore: CloudStore): Promise<void> {
    if (!this.syncedToken || this.configuration) return;
    const { gateway } = await runPromiseSafe(cloudStore.asUser(this.findPlace(network, cloudStore)));
    // The place may be there, and the gateway without a key to it.
    const status = await this.getGatewayStatus();
    if (this.configuration) return;
    if (status?.tokenSet === false) {
      await this.noteToken(null);
      this.setConfigState({ state: 'network' });
    } else {
      this.setConfigState({ state: this.isAt(gateway) ? 'done' : 'elsewhere' });
    }
  }

  /** It has the key to this place already. */
  async takePlace({ id }: Pick<GatewayData, 'id'>): Promise<void> {
    await this.noteToken(id);
    this.setConfigState({ state: 'done' });
  }

  override dispose(): void {
    this.mqtt.dispose();
  }

  /** Its place in the cloud is still there, but the gateway has lost the key to it. */
  override forget(): void {
    this.device.update({ gatewaySettings: null });
    this.setConfigState({ state: 'network' });
    this.mqtt.forgetSecrets();
  }

  private register(network: Network, cloudStore: CloudStore, takesOver: boolean) {
    return Effect.gen({ self: this }, function* () {
      this.setConfigState({ state: 'network' });
      const { cloudId, gateway } = yield* this.findPlace(network, cloudStore);
      if (this.isAt(gateway)) return this.setConfigState({ state: 'done' });
      const isTaken = this.syncedToken || (!gateway && (yield* Effect.promise(() => this.hasKey())));
      if (isTaken && !takesOver) return this.setConfigState({ state: 'elsewhere' });
      // Nobody loses the gateway for a key that it can't be given.
      yield* this.device.node.mesh.getRelay();
      const id = cloudId ?? (yield* cloudStore.uploadNetwork(network)).id;
      this.setConfigState({ state: 'token' });
      // From now on, the key that it has may be worth nothing.
      if (this.syncedToken) yield* attempt(() => this.noteToken(null));
      const data = gateway ?? (yield* cloudStore.addGateway(id, this.device.id));
      yield* attempt(() => this.setToken(data));
    });
  }

  /** What the account has of the network and its gateway. */
  private findPlace(network: Network, cloudStore: CloudStore) {
    return Effect.gen({ self: this }, function* () {
      const uploaded = yield* cloudStore
        .isNetworkUploaded(network)
        .pipe(Effect.catchTag('CloudNotFoundError', () => Effect.succeed(undefined)));
      const gateway = uploaded && Option.getOrUndefined(yield* cloudStore.getGateway(uploaded.id));
      return { cloudId: uploaded?.id, gateway };
    });
  }

  private isAt(place: GatewayData | undefined): boolean {
    return place !== undefined && place.id === this.syncedToken;
  }

  /** Also when this phone got the network before somebody else has connected the gateway. */
  private async hasKey(): Promise<boolean> {
    return (await this.getGatewayStatus())?.tokenSet ?? false;
  }

  /** The id of its place in the cloud. It goes along with the network to other phones. */
  private get syncedToken(): string | null | undefined {
    return this.device.record.gatewaySettings?.syncedToken;
  }

  /** The record has the id alone: nobody else needs the token. */
  private async setToken({ id, token }: GatewayData): Promise<void> {
    await this.write(ids.GatewayToken, fromUInt8StringWithLength(`${id} ${token}`));
    await this.takePlace({ id });
  }

  private async noteToken(syncedToken: string | null): Promise<void> {
    this.device.update({ gatewaySettings: { syncedToken } });
    await this.device.saveToStorage();
  }

  private async write(property: KvoPropertyId, bytes: readonly number[]): Promise<void> {
    await this.device.mesh.kvoPropertySet(property, bytes, this.address);
  }

  private get address(): number {
    return this.device.deviceMeshAddress.asNumber;
  }
}
