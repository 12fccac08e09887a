import isEqual from 'lodash/isEqual';
import { action, computed, makeObservable, observableRef } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { CloudInfo } from '@/mesh/formats/networkList';
import type { NetworkList } from '@/network/networks/NetworkList';
import type { NetworkOverviewModel } from '@/network/networks/NetworkOverviewModel';
import type { CloudStore } from './CloudStore';
import type { NetworkInfo } from './client/records';
import type { KnownNetwork, MayReplace } from './receiveNetwork';

type CloudAction = 'get' | 'update' | 'delete';
export type CloudState = 'cloud-only' | 'updated-both' | 'updated-locally' | 'updated-remotely' | 'synced';

interface Context {
  cloudStore: Pick<CloudStore, 'downloadNetwork' | 'updateNetwork' | 'deleteNetwork' | 'isUploading'>;
  networkStore: { list: Pick<NetworkList, 'getCloudNetworkById'> };
}

const states = { get: 'downloading', update: 'updating', delete: 'deleting' } as const;
const baseLogger = new Logger('model:cloudNetwork');

/** A network that the cloud keeps, and how it stands to the one on the phone. */
export class CloudNetwork {
  readonly cloudNetworkId: string;
  cloudNetworkInfo: Omit<NetworkInfo, 'id'>;
  /** What is being done with it; one thing at a time. */
  action: CloudAction | null = null;
  /** How often the copy was asked for to compare the two, whether it came or not. */
  timesRead = 0;
  /** What the phone had noted and when the copy was made, the last time that the two were compared. */
  private compared?: { noted: CloudInfo | null; updateDate: Date };
  private readonly logger: Logger;

  constructor(
    private readonly ctx: Context,
    { id, ...info }: NetworkInfo,
  ) {
    this.cloudNetworkId = id;
    this.cloudNetworkInfo = info;
    this.logger = baseLogger.child({ context: { cloudNetworkId: id } });
    makeObservable<CloudNetwork, 'setAction'>(this, {
      cloudNetworkInfo: observableRef,
      action: observableRef,
      localNetwork: computed,
      state: computed,
      cloudState: computed,
      name: computed,
      updateCloudNetworkInfo: action,
      setAction: action,
    });
  }

  /** What the phone has of it. */
  get localNetwork(): NetworkOverviewModel | null {
    return this.ctx.networkStore.list.getCloudNetworkById(this.cloudNetworkId) ?? null;
  }

  get state(): (typeof states)[CloudAction] | undefined {
    if (this.action) return states[this.action];
    // The cloud may list a network that is still on its way up for the first time.
    const { localNetwork } = this;
    return localNetwork && this.ctx.cloudStore.isUploading(localNetwork.id) ? states.update : undefined;
  }

  get cloudState(): CloudState {
    if (!this.localNetwork) return 'cloud-only';
    if (this.changedLocally) return this.changedRemotely ? 'updated-both' : 'updated-locally';
    return this.changedRemotely ? 'updated-remotely' : 'synced';
  }

  get inProgress(): boolean {
    return this.state !== undefined;
  }

  get updateDate(): Date {
    return this.cloudNetworkInfo.updateDate;
  }

  get changedLocally(): boolean | undefined {
    return this.localNetwork?.cloudInfo?.updatedLocally;
  }

  get changedRemotely(): boolean | undefined {
    const { cloudInfo } = this.localNetwork ?? {};
    return cloudInfo ? this.updateDate > cloudInfo.updateDate : undefined;
  }

  /** Nobody knows yet whether the copy really comes from another phone. The phone notes each change anew. */
  get isUnclear(): boolean {
    const { localNetwork, compared } = this;
    if (localNetwork?.upload && this.changedRemotely) return true;
    const isCompared =
      compared?.noted === localNetwork?.cloudInfo && isEqual(compared?.updateDate, this.updateDate);
    return this.cloudState === 'updated-both' && !isCompared;
  }

  get name(): string {
    return this.localNetwork?.name ?? this.cloudNetworkInfo.name;
  }

  /** It needn't be done again until one of the two changes. */
  noteComparison(updateDate: Date): void {
    this.compared = { noted: this.localNetwork?.cloudInfo ?? null, updateDate };
  }

  updateCloudNetworkInfo({ id: _, ...info }: NetworkInfo): void {
    this.cloudNetworkInfo = info;
  }

  /**
   * Brings the network onto the phone. One that the phone has stays as it is if its owner has to be asked, or if it may
   * not be replaced any more by the time the copy is there.
   */
  download = (ofKnown?: KnownNetwork, mayReplace?: MayReplace): Promise<void> =>
    this.run('get', async () => {
      await runPromiseSafe(this.ctx.cloudStore.downloadNetwork(this.cloudNetworkId, ofKnown, mayReplace));
    });

  /** Puts the phone's network in the place of the cloud's. */
  update = async (): Promise<void> => {
    const { localNetwork } = this;
    if (!localNetwork) throw new Error('No local network');
    await this.run('update', async () => {
      const upload = this.ctx.cloudStore.updateNetwork(this.cloudNetworkId, localNetwork.id);
      this.updateCloudNetworkInfo(await runPromiseSafe(upload));
    });
  };

  /** Takes it out of the cloud; the phone keeps its own. */
  remove = (): Promise<void> =>
    this.run('delete', () => runPromiseSafe(this.ctx.cloudStore.deleteNetwork(this.cloudNetworkId)));

  private async run(cloudAction: CloudAction, operation: () => Promise<void>): Promise<void> {
    if (this.inProgress) throw new Error('Operation in progress');
    this.setAction(cloudAction);
    try {
      await operation();
    } finally {
      this.setAction(null);
    }
  }

  private setAction(cloudAction: CloudAction | null): void {
    this.logger.debug('action', cloudAction);
    this.action = cloudAction;
  }
}
