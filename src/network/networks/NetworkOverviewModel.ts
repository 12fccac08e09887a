import union from 'lodash/union';
import { action, makeObservable, observableRef } from 'mobx';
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
  /** Replaced by `update`, never changed. */
  record: NetworkOverviewJson;
  private readonly logger: Logger;

  constructor(
    private readonly ctx: { list: Pick<NetworkList, 'save'> },
    record: NetworkOverviewJson,
  ) {
    this.record = record;
    this.logger = baseLogger.child({ context: { id: record.id } });
    makeObservable(this, { record: observableRef, update: action, endUpload: action });
  }

  /** Changes fields of the record; the list stores them. */
  update(changes: Partial<NetworkOverviewJson>): void {
    this.record = { ...this.record, ...changes };
  }

  toJSON(): NetworkOverviewJson {
    return this.record;
  }

  get id(): string {
    return this.record.id;
  }

  get name(): string {
    return this.record.name;
  }

  get isArchived(): boolean {
    return this.record.isArchived;
  }

  /** Set while the cloud keeps a copy. */
  get cloudInfo(): CloudInfo | null {
    return this.record.cloudInfo;
  }

  /** The last one that the cloud hasn't answered: it may have got the copy all the same. */
  get upload(): Upload | undefined {
    return this.record.upload;
  }

  get isCloudNetwork(): boolean {
    return this.cloudInfo !== null;
  }

  get changedLocallySinceLastUpload(): boolean {
    return this.cloudInfo?.updatedLocally ?? false;
  }

  setCloudInfo(cloudInfo: CloudInfo | null): void {
    this.logger.debug(cloudInfo ? 'the cloud has a copy' : 'the cloud has no copy');
    this.update({ cloudInfo });
    this.ctx.list.save();
  }

  startUpload(id: string): void {
    this.update({ upload: { id, isOutdated: false } });
    this.ctx.list.save();
  }

  /** Takes what the cloud has now, unless that is another copy. */
  endUpload(copy?: Pick<CloudInfo, 'id' | 'updateDate'>): void {
    const { upload, cloudInfo } = this;
    this.update({ upload: undefined });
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
    const { upload, cloudInfo } = this;
    this.update({
      name,
      isArchived,
      upload: upload && { ...upload, isOutdated: true },
      cloudInfo: cloudInfo && { ...cloudInfo, updatedLocally: true },
    });
  }
}
