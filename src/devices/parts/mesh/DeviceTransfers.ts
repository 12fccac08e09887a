import { Result } from 'effect';
import type { AccessMessage } from '@/bluetooth-mesh/messages/AccessMessage';
import { type Message, Messages } from '@/bluetooth-mesh/messages/Messages';
import { BLOBBlockSizeLog, BLOBClientMTUSize, BLOBIdentifier } from '@/bluetooth-mesh/values/blob';
import { deviceFormatter } from '@/catalogue/format/deviceFormatter';
import { vendorUtils } from '@/catalogue/vendorUtils';
import { runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { MeshService } from '@/core/services/MeshService';
import { MeshElementNotFoundError } from '@/core/services/meshErrors';
import type { BoxConfigurationEntryJson } from '@/mesh/formats/deviceSettings';
import type { ExchangeFailure } from '@/mesh/nodes/NodeExchanges';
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
    const answer = await this.getBoxConfiguration();
    if (Result.isFailure(answer)) throw answer.failure;
    return deviceFormatter.parseConfigArrayToConfig([...answer.success.configuration]);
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
  async enterBootloaderMode() {
    if (this.device.isBatteryDevice) await runPromiseSafe(this.setAttention(0));
    const answer = await this.ask(Messages.BootloaderEnter(), Messages.isBootloaderStatus);
    await runPromiseSafe(MeshService.use((service) => service.setClearCacheRequired));
    return answer;
  }

  private async askBox(
    message: AccessMessage,
  ): Promise<
    Result.Result<Message<'QuendraConfigurationStatus'>, ExchangeFailure | MeshElementNotFoundError>
  > {
    const element = this.device.findConfigElement();
    if (!element) return Result.fail(new MeshElementNotFoundError());
    return this.ask(message, Messages.isQuendraConfigurationStatus, element.elementMeshAddress.asNumber);
  }
}
