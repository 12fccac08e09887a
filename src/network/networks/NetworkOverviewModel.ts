import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import type { CloudInfo, NetworkOverviewJson } from '@/mesh/formats/networkList';
import type { NetworkList } from './NetworkList';

export interface NetworkOverviewUpdate {
  name: string;
  isArchived?: boolean;
}

const baseLogger = new Logger('model:networkOverview');

/** What the app knows of a stored network without opening it. */
export class NetworkOverviewModel {
  readonly id: string;
  name: string;
  isArchived: boolean;
  /** Set while the cloud keeps a copy. */
  cloudInfo: CloudInfo | null;
  /** How often the network was stored since the app started. */
  saves = 0;
  private readonly logger: Logger;

  constructor(
    private readonly ctx: { list: Pick<NetworkList, 'save'> },
    { id, name, isArchived, cloudInfo }: NetworkOverviewJson,
  ) {
    this.id = id;
    this.name = name;
    this.isArchived = isArchived;
    this.cloudInfo = cloudInfo;
    this.logger = baseLogger.child({ context: { id } });
    makeObservable(this, {
      name: observable,
      isArchived: observable,
      cloudInfo: observableRef,
      isCloudNetwork: computed,
      changedLocallySinceLastUpload: computed,
      setArchived: action,
      setCloudInfo: action,
      updateNetworkOverview: action,
    });
  }

  get isCloudNetwork(): boolean {
    return this.cloudInfo !== null;
  }

  get changedLocallySinceLastUpload(): boolean {
    return this.cloudInfo?.updatedLocally ?? false;
  }

  toJSON(): NetworkOverviewJson {
    const { id, name, isArchived, cloudInfo } = this;
    return { id, name, isArchived, cloudInfo };
  }

  setArchived(isArchived: boolean): void {
    this.isArchived = isArchived;
  }

  setCloudInfo(cloudInfo: CloudInfo | null): void {
    this.logger.debug(cloudInfo ? 'the cloud has a copy' : 'the cloud has no copy');
    this.cloudInfo = cloudInfo;
    this.ctx.list.save();
  }

  /** Called whenever the network was stored: the copy in the cloud is older then. */
  updateNetworkOverview({ name, isArchived = this.isArchived }: NetworkOverviewUpdate): void {
    this.name = name;
    this.isArchived = isArchived;
    this.saves += 1;
    if (this.cloudInfo) this.cloudInfo = { ...this.cloudInfo, updatedLocally: true };
  }
}
