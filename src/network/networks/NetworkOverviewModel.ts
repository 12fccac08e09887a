import union from 'lodash/union';
import { action, computed, makeObservable, observable, observableRef } from 'mobx';
import { Logger } from '@/core/logger/Logger';
import type { CloudInfo, NetworkOverviewJson, Upload } from '@/mesh/formats/networkList';
import type { NetworkList } from './NetworkList';

export interface NetworkOverviewUpdate {
  name: string;
  isArchived?: boolean;
}

/** Whoever hasn't used a phone for longer is asked before its home is replaced. */
const MOST_UPLOADS = 100;

const baseLogger = new Logger('model:networkOverview');

/** What the app knows of a stored network without opening it. */
export class NetworkOverviewModel {
  readonly id: string;
  name: string;
  isArchived: boolean;
  /** Set while the cloud keeps a copy. */
  cloudInfo: CloudInfo | null;
  /** The last one that the cloud hasn't answered: it may have got the copy all the same. */
  upload?: Upload;
  schedulesCheckedAt?: number;
  lastClock?: number;
  lostClocks?: number;
  clockChange?: number;
  private readonly logger: Logger;

  constructor(
    private readonly ctx: { list: Pick<NetworkList, 'save'> },
    {
      id,
      name,
      isArchived,
      cloudInfo,
      upload,
      schedulesCheckedAt,
      lastClock,
      lostClocks,
      clockChange,
    }: NetworkOverviewJson,
  ) {
    this.id = id;
    this.name = name;
    this.isArchived = isArchived;
    this.cloudInfo = cloudInfo;
    this.upload = upload;
    this.schedulesCheckedAt = schedulesCheckedAt;
    this.lastClock = lastClock;
    this.lostClocks = lostClocks;
    this.clockChange = clockChange;
    this.logger = baseLogger.child({ context: { id } });
    makeObservable(this, {
      name: observable,
      isArchived: observable,
      cloudInfo: observableRef,
      upload: observableRef,
      isCloudNetwork: computed,
      changedLocallySinceLastUpload: computed,
      setArchived: action,
      setCloudInfo: action,
      startUpload: action,
      endUpload: action,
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
    const {
      id,
      name,
      isArchived,
      cloudInfo,
      upload,
      schedulesCheckedAt,
      lastClock,
      lostClocks,
      clockChange,
    } = this;
    return {
      id,
      name,
      isArchived,
      cloudInfo,
      upload,
      schedulesCheckedAt,
      lastClock,
      lostClocks,
      clockChange,
    };
  }

  setArchived(isArchived: boolean): void {
    this.isArchived = isArchived;
  }

  setCloudInfo(cloudInfo: CloudInfo | null): void {
    this.logger.debug(cloudInfo ? 'the cloud has a copy' : 'the cloud has no copy');
    this.cloudInfo = cloudInfo;
    this.ctx.list.save();
  }

  startUpload(id: string): void {
    this.upload = { id, isOutdated: false };
    this.ctx.list.save();
  }

  /** Takes what the cloud has now, unless that is another copy. */
  endUpload(copy?: Pick<CloudInfo, 'id' | 'updateDate'>): void {
    const { upload, cloudInfo } = this;
    this.upload = undefined;
    // Changes that were made while it was on its way aren't in it.
    const updatedLocally = upload?.isOutdated ?? cloudInfo?.updatedLocally ?? true;
    const uploadIds = upload ? this.uploadIdsWith([upload.id]) : cloudInfo?.uploadIds;
    this.setCloudInfo(
      copy ? { id: copy.id, updateDate: copy.updateDate, updatedLocally, uploadIds } : cloudInfo,
    );
  }

  /** The list as it goes on with a copy that the phone has sent or taken over: that one's ids first, then the former ones. */
  uploadIdsWith(ofCopy: readonly string[]): string[] {
    // Of a copy without an id, nobody can tell what follows on it.
    return ofCopy.length > 0 ? union(ofCopy, this.cloudInfo?.uploadIds).slice(0, MOST_UPLOADS) : [];
  }

  /** Until the copy and what the phone has are compared, nobody knows what has changed, so nothing is overwritten unasked. */
  doubtCopy(id: string): void {
    this.setCloudInfo({ id, updateDate: new Date(0), updatedLocally: true });
  }

  /** Called whenever something has changed that the copy in the cloud lacks now. */
  updateNetworkOverview({ name, isArchived = this.isArchived }: NetworkOverviewUpdate): void {
    this.name = name;
    this.isArchived = isArchived;
    if (this.upload) this.upload = { ...this.upload, isOutdated: true };
    if (this.cloudInfo) this.cloudInfo = { ...this.cloudInfo, updatedLocally: true };
  }
}
