/*
 * Collects one large object from many messages and hands it on when it is whole. A client starts a
 * transfer with an id and a size, then starts block 0 with a chunk size, and then sends the chunks
 * in any order. All answers work on the one transfer held here, and its phase and missing chunks
 * are worked out anew each time instead of being stored. A finished transfer stays until it is
 * cancelled or another one starts.
 */
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { BLOBChunkFormat } from '@/bluetooth-mesh/values/blob';
import { toHex } from '@/bluetooth-mesh/values/bytes';
import { ModelId } from '@/bluetooth-mesh/values/ModelId';
import type { Answers, Behaviour } from '../Behaviour';

enum Status {
  Success = 0,
  InvalidBlockNumber = 1,
  WrongPhase = 3,
  InternalError = 5,
}

enum Phase {
  Inactive = 0,
  WaitingForBlock = 2,
  WaitingForChunks = 3,
  Complete = 5,
}

/**
 * In bytes: an object of exactly 1,048,576 is still taken, one more is too many.
 */
const LONGEST = 1 << 20;

interface Transfer {
  blobId: readonly number[];
  mode: number;
  size: number;
  chunkSize: number;
  /** By number. */
  chunks: Map<number, readonly number[]>;
}

/** Receives a large object in numbered chunks, and tells which ones are missing. */
export class BlobServer implements Behaviour {
  readonly models = [ModelId.mesh.BLOB_TRANSFER_SERVER];
  private transfer: Transfer | undefined;

  constructor(private readonly received: (blobId: readonly number[], bytes: readonly number[]) => void) {}

  readonly answers: Answers = {
    BLOBTransferGet: () => this.status(),
    BLOBTransferStart: ({ blobId, mode, size }, { refusal }) => {
      if (size > LONGEST || refusal !== undefined)
        return Messages.BLOBTransferStatus(Status.InternalError, mode, Phase.Inactive);
      // Nothing counts as missing when the last transfer is complete, but also when its block
      // hasn't started, as there are no chunks to count yet. Both may be replaced.
      if (!this.transfer || this.missing.length === 0) {
        this.transfer = { blobId, mode, size, chunkSize: 0, chunks: new Map() };
        return this.status();
      }
      // One that is open goes on where it was, unless its client gives it up.
      const isSame = toHex(blobId) === toHex(this.transfer.blobId) && size === this.transfer.size;
      return isSame
        ? this.status()
        : Messages.BLOBTransferStatus(Status.WrongPhase, mode, Phase.WaitingForChunks);
    },
    BLOBTransferCancel: () => {
      this.transfer = undefined;
      return this.status();
    },
    BLOBBlockStart: ({ block, chunkSize }, { refusal }) => {
      if (refusal !== undefined) return this.refuseBlock(Status.InternalError, block);
      if (!this.transfer) return this.refuseBlock(Status.WrongPhase, block);
      // The whole object is a single block, so 0 is the only number. A chunk size of 0 would give
      // no number of chunks.
      if (block > 0 || chunkSize === 0) return this.refuseBlock(Status.InvalidBlockNumber, block);
      this.transfer.chunkSize = chunkSize;
      return this.blockStatus();
    },
    BLOBChunkTransfer: ({ chunk, data }) => {
      const { transfer } = this;
      // Before the block starts the count is 0, so no chunk gets in. Dropping repeated chunks also
      // keeps a repeated last one from handing over the object twice.
      if (!transfer || chunk >= this.chunkCount || transfer.chunks.has(chunk)) return undefined;
      transfer.chunks.set(chunk, data);
      if (this.missing.length > 0) return undefined;
      // Chunks may have come in any order, so they are joined by number.
      const chunks = Array.from({ length: this.chunkCount }, (_, index) => transfer.chunks.get(index) ?? []);
      this.received(transfer.blobId, chunks.flat());
      return undefined;
    },
    BLOBBlockGet: () => this.blockStatus(),
  };

  private get chunkCount(): number {
    const { size = 0, chunkSize = 0 } = this.transfer ?? {};
    // The last chunk may be shorter: 1000 bytes in chunks of 256 make 4, numbered 0 to 3.
    return chunkSize === 0 ? 0 : Math.ceil(size / chunkSize);
  }

  private get missing(): number[] {
    const all = Array.from({ length: this.chunkCount }, (_, index) => index);
    return all.filter((chunk) => !this.transfer?.chunks.has(chunk));
  }

  private status() {
    if (!this.transfer) return Messages.BLOBTransferStatus(Status.Success, 0, Phase.Inactive);
    const { mode, blobId, chunkSize } = this.transfer;
    const openPhase = chunkSize === 0 ? Phase.WaitingForBlock : Phase.WaitingForChunks;
    // Without the check of the chunk size, a transfer that still waits for its block would pass
    // for complete.
    const phase = chunkSize > 0 && this.missing.length === 0 ? Phase.Complete : openPhase;
    return Messages.BLOBTransferStatus(Status.Success, mode, phase, blobId);
  }

  private blockStatus() {
    if (!this.transfer) return this.refuseBlock(Status.WrongPhase, 0);
    const { missing, chunkCount } = this;
    const { chunkSize } = this.transfer;
    const partly = missing.length === chunkCount ? BLOBChunkFormat.AllMissing : BLOBChunkFormat.SomeMissing;
    const format = missing.length === 0 ? BLOBChunkFormat.NoneMissing : partly;
    return Messages.BLOBBlockStatus(Status.Success, format, 0, chunkSize, missing);
  }

  private refuseBlock = (status: Status, block: number) =>
    Messages.BLOBBlockStatus(status, BLOBChunkFormat.AllMissing, block, 0, []);
}
