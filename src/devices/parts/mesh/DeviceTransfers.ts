import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { Messages } from '@/bluetooth-mesh/messages/Messages';
import { BLOBBlockSizeLog, BLOBClientMTUSize, BLOBIdentifier } from '@/bluetooth-mesh/values/blob';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshService } from '@/core/services/MeshService';
import { MeshElementNotFoundError } from '@/core/services/meshErrors';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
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

  /** What sits on the ports. The device is only asked with `force`. */
  async getConfiguration(force = false): Promise<BoxConfigurationEntryJson[] | null> {
    if (!force) return null;
    const { configuration } = await this.getBoxConfiguration();
    return deviceFormatter.parseConfigArrayToConfig([...configuration]);
  }

  /** Learns what sits on the ports of a box: from the catalogue, from the box itself, or from both. */
  async nodeGetBoxConfig(): Promise<void> {
    const { type } = this.device;
    const hasConfigElement = this.device.findConfigElement() !== undefined;
    const isPartlyFixed = deviceFormatter.isPreconfiguredPartiallyDevice(type, hasConfigElement);
    if (isPartlyFixed || deviceFormatter.isConfigurable(type, hasConfigElement)) {
      await this.bindConfiguration();
      const read = (await this.getConfiguration(true)) ?? [];
      this.device.setBoxConfiguration(
        isPartlyFixed ? [...vendorUtils.getConfiguration(type), ...read] : read,
      );
    } else if (deviceFormatter.isPreconfiguredDevice(type)) {
      this.device.setBoxConfiguration(vendorUtils.getConfiguration(type));
    }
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

  blobBlockStart(blockNumber: number, chunkSize: number): Promise<void> {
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
    if (this.device.isBatteryDevice) await this.setAttention(0);
    // It may be gone before it gets round to its answer.
    await this.ask(Messages.BootloaderEnter(), Messages.isBootloaderStatus).catch((error) =>
      this.device.logger.debug('did not answer that it starts anew', error),
    );
    await runPromiseSafe(MeshService.use((service) => service.setClearCacheRequired));
  }

  private async askBox(message: AccessMessage) {
    const element = this.device.findConfigElement();
    if (!element) throw new MeshElementNotFoundError();
    return this.ask(message, Messages.isQuendraConfigurationStatus, element.elementMeshAddress.asNumber);
  }
}
