import { action, computed, makeObservable, observable } from 'mobx';
import type { NetworkStore } from '@/network/networks/NetworkStore';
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

  constructor(private readonly ctx: Context) {
    makeObservable(this, { list: computed, upsert: action, remove: action, clear: action });
  }

  get list(): CloudNetwork[] {
    return [...this.entries.values()];
  }

  upsert(info: NetworkInfo): void {
    this.entries.set(info.id, this.entryFor(info));
  }

  remove(cloudId: string): void {
    this.entries.delete(cloudId);
    this.ctx.networkStore.removeCloudInfo(cloudId);
  }

  clear(): void {
    this.entries.clear();
  }

  /**
   * Called when the cloud is asked for its list; answers the function that takes it. What has changed here while it
   * was on its way is newer.
   */
  expectList(): (infos: readonly NetworkInfo[]) => void {
    const former = new Set(this.entries.keys());
    const linked = this.linkedIds;
    return action((infos) => {
      const isDeleted = (id: string) => former.has(id) && !this.entries.has(id);
      const listed = infos.filter(({ id }) => !isDeleted(id)).map((info) => this.entryFor(info));
      const added = this.list.filter(({ cloudNetworkId: id }) => !former.has(id));
      this.entries.replace([...listed, ...added].map((entry) => [entry.cloudNetworkId, entry]));
      // Another phone has deleted these: the network can be uploaded anew.
      for (const id of linked) if (!this.entries.has(id)) this.ctx.networkStore.removeCloudInfo(id);
    });
  }

  private get linkedIds(): string[] {
    return this.ctx.networkStore.networks.flatMap(({ cloudInfo }) => cloudInfo?.id ?? []);
  }

  /** The same one as long as the cloud has the network: it may be busy. */
  private entryFor(info: NetworkInfo): CloudNetwork {
    const entry = this.entries.get(info.id);
    entry?.updateCloudNetworkInfo(info);
    return entry ?? new CloudNetwork(this.ctx, info);
  }
}
