import { Data, Effect, type Semaphore } from 'effect';
import { action, makeObservable, observable } from 'mobx';
import { BLOBChunkFormat, BLOBIdentifier } from '@/bluetooth-mesh/values/blob';
import { attempt } from '@/core/runtime/attempt';
import { fileService } from '@/core/services/FilesService';
import { MeshMissingResponseError, MeshSendTimeoutError } from '@/core/services/meshErrors';
import type { Device } from '../../model/Device';
import { EffectTask } from '../../tasks/EffectTask';
import { type CertificateSlot, certificateSlots } from './certificateSlots';

const CHUNK_SIZE = 8;
/** Chunks are numbered with two bytes. */
const LONGEST = CHUNK_SIZE * 0x10000;
/** The client pushes the chunks, instead of being asked for them. */
const PUSH = 2;
const BLOCK_SIZE_LOG = 25;
const MTU_SIZE = 0xffff;
/** How patient the gateway is, in its own unit. */
const TIMEOUT = [5, 0];

/** In milliseconds: the mesh passes on no more than this. */
const CHUNK_PAUSE = 100;
const CHECK_PAUSE = 500;
const REPEATED_CHECKS = 3;

/** The file holds no certificate or key, as the gateway takes them, or it is too long. */
export class CertificateFileError extends Data.TaggedError('CertificateFileError') {}
export class GatewayBlobChunksMissingError extends Data.TaggedError('GatewayBlobChunksMissingError') {}
/** The gateway refuses the file, or has received nothing of it. */
export class CertificateUploadError extends Data.TaggedError('CertificateUploadError') {}

/** Of the gateway, or of the whole home while the phone has no connection. */
const isSilence = (error: unknown): boolean =>
  error instanceof MeshMissingResponseError || error instanceof MeshSendTimeoutError;
const isWorthAnotherCheck = (error: unknown): boolean =>
  error instanceof GatewayBlobChunksMissingError || isSilence(error);

/**
 * A gateway that refuses has nothing to put the chunks into. One that is silent may still have heard what it was told:
 * the check at the end shows that.
 */
const unlessRefused = (telling: () => Promise<{ status: number }>) =>
  attempt(telling).pipe(
    Effect.map(({ status }) => status === 0),
    Effect.catchIf(isSilence, () => Effect.succeed(true)),
    Effect.filterOrFail(
      (isTaken) => isTaken,
      () => new CertificateUploadError(),
    ),
  );

/** Sends a certificate or a key to the gateway in small pieces, and those again that got lost. */
export class CertificateUploadTask extends EffectTask {
  /** From 0 to 1. */
  progress = 0;
  /** For another attempt: the phone has the file once. */
  private text?: string;

  constructor(
    private readonly device: Device,
    readonly slot: CertificateSlot,
    private readonly file: { uri: string; name: string },
    /** The gateway receives one file at a time. */
    private readonly turn: Semaphore.Semaphore,
  ) {
    super(Effect.suspend(() => this.uploadCertificate()));
    makeObservable(this, { progress: observable, setProgress: action });
  }

  setProgress(progress: number): void {
    this.progress = progress;
  }

  private uploadCertificate() {
    return Effect.gen({ self: this }, function* () {
      this.setProgress(0);
      // Before it waits for its turn: the phone may not have the file for long.
      const chunks = yield* this.readChunks();
      yield* this.turn.withPermit(this.send(chunks));
    }).pipe(
      Effect.tapError((error) =>
        Effect.sync(() => this.device.logger.error('error while blob transfer', error)),
      ),
    );
  }

  private send(chunks: readonly (readonly number[])[]) {
    return Effect.gen({ self: this }, function* () {
      const { mesh, logger, deviceMeshAddress } = this.device;
      const { propertyId, blobId, field } = certificateSlots[this.slot];
      const announcement = [...BLOBIdentifier.of(blobId), ...TIMEOUT];
      const size = chunks.reduce((sum, { length }) => sum + length, 0);
      // The app may have ended in the middle of an upload, which the gateway would go on with.
      for (const { blobId } of Object.values(certificateSlots))
        yield* attempt(() => mesh.blobTransferCancel(blobId));
      yield* attempt(() => mesh.kvoPropertySet(propertyId, announcement, deviceMeshAddress.asNumber));
      yield* unlessRefused(() => mesh.blobTransferStart(PUSH, blobId, size, BLOCK_SIZE_LOG, MTU_SIZE));
      yield* this.sendAll(chunks).pipe(Effect.onError(() => Effect.sync(() => this.giveUp())));
      logger.debug('certificate uploaded', propertyId);
      this.device.update({ [field]: { name: this.file.name, blobId } });
      yield* attempt(() => this.device.saveToStorage());
    });
  }

  private sendAll(chunks: readonly (readonly number[])[]) {
    return Effect.gen({ self: this }, function* () {
      const { mesh } = this.device;
      yield* unlessRefused(() => mesh.blobBlockStart(0, CHUNK_SIZE));
      for (const [number, chunk] of chunks.entries()) {
        yield* Effect.sleep(CHUNK_PAUSE);
        this.setProgress(number / chunks.length);
        yield* attempt(() => mesh.blobChunkTransfer(number, chunk));
      }
      yield* Effect.sleep(CHECK_PAUSE);
      yield* Effect.retry(this.sendMissing(chunks), { times: REPEATED_CHECKS, while: isWorthAnotherCheck });
    });
  }

  /** Or else the gateway would take the next file for the rest of this one. */
  private giveUp(): void {
    const { mesh, logger } = this.device;
    mesh
      .blobTransferCancel(certificateSlots[this.slot].blobId)
      .catch((error) => logger.debug('could not give up the transfer', error));
  }

  private readChunks() {
    return Effect.gen({ self: this }, function* () {
      this.text ??= yield* fileService.readFileUri(this.file.uri);
      const { text } = this;
      const bytes = [...new TextEncoder().encode(text)];
      if (!certificateSlots[this.slot].holds.test(text) || bytes.length > LONGEST)
        return yield* new CertificateFileError();
      return Array.from({ length: Math.ceil(bytes.length / CHUNK_SIZE) }, (_, number) =>
        bytes.slice(number * CHUNK_SIZE, (number + 1) * CHUNK_SIZE),
      );
    });
  }

  /** Succeeds once the gateway misses nothing any more. */
  private sendMissing(chunks: readonly (readonly number[])[]) {
    const { mesh, logger } = this.device;
    return Effect.gen(function* () {
      const answer = yield* attempt(() => mesh.blobBlockGet());
      const { status, format, chunkSize, missingChunks } = answer;
      logger.debug('blob block get status', { status, format, missingChunks });
      // Without a block it misses nothing either.
      const hasBlock = status === 0 && chunkSize > 0;
      if (!hasBlock || format === BLOBChunkFormat.AllMissing) return yield* new CertificateUploadError();
      if (missingChunks.length === 0) return;
      for (const number of missingChunks)
        yield* attempt(() => mesh.blobChunkTransfer(number, chunks[number] ?? []));
      return yield* new GatewayBlobChunksMissingError();
    });
  }
}
