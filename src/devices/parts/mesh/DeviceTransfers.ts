/*
 * Sends a box its configuration, moves files in blocks and chunks, and switches a device to its
 * bootloader. The configuration methods share askBox, which finds the right element and waits for
 * a status. The BLOB commands go out through tell, so their promises don't show that the device
 * received anything; blobBlockGet is the request that brings back a status.
 */
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { BLOBBlockSizeLog, BLOBClientMTUSize, BLOBIdentifier } from '@/bluetooth-mesh/values/blob';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshService } from '@/core/services/MeshService';
import { MeshElementNotFoundError } from '@/core/services/meshErrors';
import { DeviceInformation } from './DeviceInformation';

/** What devices are given as bytes: the configuration of a box, files, and new firmware. */
export abstract class DeviceTransfers extends DeviceInformation {
  getBoxConfiguration() {
    return this.askBox(Messages.QuendraConfigurationGet());
  }

  setBoxConfiguration(bytes: readonly number[]) {
    return this.askBox(Messages.QuendraConfigurationSet([...bytes]));
  }

  clearConfiguration() {
    return this.askBox(Messages.QuendraConfigurationClear());
  }

  blobTransferStart(
    transferMode: number,
    blobId: number,
    blobSize: number,
    blockSizeLog: number,
    clientMtuSize: number,
  ): Promise<void> {
    return this.tell(
      Messages.BLOBTransferStart(
        transferMode,
        BLOBIdentifier.of(blobId),
        blobSize,
        BLOBBlockSizeLog.of(blockSizeLog),
        BLOBClientMTUSize.of(clientMtuSize),
      ),
    );
  }

  blobTransferCancel(blobId: number): Promise<void> {
    return this.tell(Messages.BLOBTransferCancel(BLOBIdentifier.of(blobId)));
  }

  blobBlockStart(blockNumber: number, chunkSize: number): Promise<void> {
    // Resolves without the device's confirmation, so a sender that needs to know how the block
    // stands has to ask with blobBlockGet.
    return this.tell(Messages.BLOBBlockStart(blockNumber, chunkSize));
  }

  blobChunkTransfer(chunkNumber: number, chunkBytes: readonly number[]): Promise<void> {
    return this.tell(Messages.BLOBChunkTransfer(chunkNumber, [...chunkBytes]));
  }

  blobBlockGet() {
    return this.ask(Messages.BLOBBlockGet(), Messages.isBLOBBlockStatus);
  }

  /** The device starts anew and offers other services, which phones then have to read again. */
  async enterBootloaderMode(): Promise<void> {
    // Ends the attention that keeps a battery device awake. This isn't caught: if it rejects, the
    // bootloader request is never sent.
    if (this.device.isBatteryDevice) await this.setAttention(0);
    // It may be gone before it gets round to its answer.
    await this.ask(Messages.BootloaderEnter(), Messages.isBootloaderStatus).catch((error) =>
      this.device.logger.debug('did not answer that it starts anew', error),
    );
    // Runs even when the answer stayed out, since the device may have restarted all the same and a
    // phone's cached services would then be outdated.
    await runPromiseSafe(MeshService.use((service) => service.setClearCacheRequired));
  }

  private async askBox(message: AccessMessage) {
    const element = this.device.findConfigElement();
    // Throws before anything is sent when the device has no configuration element; asking the
    // device's own address instead would reach the wrong element.
    if (!element) throw new MeshElementNotFoundError();
    return this.ask(message, Messages.isQuendraConfigurationStatus, element.elementMeshAddress.asNumber);
  }
}
