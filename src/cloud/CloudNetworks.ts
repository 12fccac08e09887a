import { action, computed, makeObservable, observable } from 'mobx';
import type { NetworkOverviewModel } from '@/network/networks/NetworkOverviewModel';
import type { NetworkStore } from '@/network/networks/NetworkStore';
import { networkKeyOf } from '@/network/networks/networkKeyOf';
import { CloudNetwork } from './CloudNetwork';
import type { CloudStore } from './CloudStore';
import type { NetworkInfo } from './client/records';

interface Context {
  cloudStore: CloudStore;
  networkStore: NetworkStore;
}

/** The networks that the account has in the cloud, by their ids there. */
export class CloudNetworks {
  private readonly entries = observable.map<string, CloudNetwork>([], { deep: false });
  /** Whether the cloud has told which these are. */
  isKnown = false;

  constructor(private readonly ctx: Context) {
    makeObservable(this, {
      isKnown: observable,
      list: computed,
      missing: computed,
      upsert: action,
      remove: action,
      clear: action,
      findAgain: action,
    });
  }

  get list(): CloudNetwork[] {
    return [...this.entries.values()];
  }

  /** Those of the phone that the account doesn't have. Until the cloud answers, what the phone has noted counts. */
  get missing(): NetworkOverviewModel[] {
    return this.ctx.networkStore.list.networks.filter(({ cloudInfo }) =>
      this.isKnown ? !this.entries.has(cloudInfo?.id ?? '') : !cloudInfo,
    );
  }

  upsert(info: NetworkInfo): void {
    this.entries.set(info.id, this.entryFor(info));
  }

  remove(cloudId: string): void {
    this.entries.delete(cloudId);
    this.ctx.networkStore.list.removeCloudInfo(cloudId);
  }

  clear(): void {
    this.entries.clear();
    this.isKnown = false;
  }

  /**
   * Called when the cloud is asked for its list; answers the function that takes it. What has changed here while it
   * was on its way is newer.
   */
  expectList(): (infos: readonly NetworkInfo[]) => void {
    const former = new Set(this.entries.keys());
    return action((infos) => {
      const isDeleted = (id: string) => former.has(id) && !this.entries.has(id);
      const listed = infos.filter(({ id }) => !isDeleted(id)).map((info) => this.entryFor(info));
      const added = this.list.filter(({ cloudNetworkId: id }) => !former.has(id));
      this.entries.replace([...listed, ...added].map((entry) => [entry.cloudNetworkId, entry]));
      this.isKnown = true;
      this.findAgain();
    });
  }

  /** The phone notes one copy of each network, and another account may have had a later one, or the network came by file. */
  findAgain(): void {
    const { mmkv } = this.ctx.networkStore.ctx.mmkvService;
    for (const { cloudNetworkId: id, cloudNetworkInfo, localNetwork } of this.list) {
      if (localNetwork) continue;
      this.missing
        .find((network) => networkKeyOf(mmkv, network.id) === cloudNetworkInfo.networkKey)
        ?.doubtCopy(id);
    }
  }

  /** The same one as long as the cloud has the network: it may be busy. */
  private entryFor(info: NetworkInfo): CloudNetwork {
    const entry = this.entries.get(info.id);
    entry?.updateCloudNetworkInfo(info);
    return entry ?? new CloudNetwork(this.ctx, info);
  }
}
