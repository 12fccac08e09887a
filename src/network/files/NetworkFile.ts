import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import { Logger } from '@/core/logger/Logger';
import type { FileService } from '@/core/services/FilesService';
import { kebabCase } from '@/core/stdlib/string';
import { v4 } from '@/core/stdlib/uuid';
import { splitBrokerAddress } from '@/devices/families/gateway/brokerAddress';
import { tk } from '@/i18n/tk';
import type { KvoDeviceJson } from '@/mesh/formats/deviceRecord';
import { encodeLinvoJsonSync } from '@/mesh/formats/networkDocument';
import type { Network } from '../networks/Network';
import { FIRST_OWN_ADDRESS } from '../networks/ownAddress';

interface FileContent {
  data: string;
  fileName: string;
}

const logger = new Logger('network:file');

/** Other apps read what they have got while their own pages are open. */
const UNTIL_READ = 10 * 60 * 1000;
/** By the path of the file that goes then. */
const waiting = new Map<string, ReturnType<typeof setTimeout>>();

const sharedFolder = ({ paths }: FileService): string => `${paths.DocumentDirectoryPath}/Download`;

/** They hold every key of their networks. */
export const deleteSharedFiles = (files: FileService): Promise<void> =>
  files.emptyFolder(sharedFolder(files));

/** Writes a network as a file, for another phone, the cloud or a folder. */
export class NetworkFile {
  constructor(private readonly network: Network) {}

  /** The other phone gets an address of its own with the file. Rejects when the file can't be handed over. */
  async share(): Promise<void> {
    logger.debug('on press share');
    await this.prepareSharing();
    const { data, fileName } = this.prepareSharingData(true);
    // Otherwise the next phone could get the same address.
    await this.network.save();
    await this.network.ensureStored();
    logger.debug('share content');
    const folder = sharedFolder(this.files);
    const path = `${folder}/${fileName}`;
    try {
      await this.write(folder, fileName, data);
      const title = this.network.ctx.translationService.translations(tk.network_manager.export_popup_label);
      logger.debug('share content: open dialog');
      await this.services.shareService.share(title, this.isAndroid ? `file://${path}` : path, 'text/plain');
    } finally {
      this.deleteLater(path);
    }
  }

  /**
   * Answers the path of a file with all that the app needs to go on. The caller deletes it, or the next start if the
   * app ends before.
   */
  writeForUpload(uploadId?: string): Promise<string> {
    const { data } = this.prepareSharingData(false, uploadId);
    return this.write(sharedFolder(this.files), `${v4()}.linvo`, data);
  }

  /** Only Android has such a folder. */
  async writeToPublicFolder(): Promise<string | undefined> {
    if (!this.isAndroid) return undefined;
    await this.prepareSharing();
    const { data, fileName } = this.prepareSharingData(false);
    const { ExternalStorageDirectoryPath: storage } = this.files.paths;
    return `file://${await this.write(`${storage}/Download`, fileName, data)}`;
  }

  private get services() {
    return this.network.ctx.networkStore.ctx;
  }

  private get files() {
    return this.services.fileService;
  }

  private get isAndroid(): boolean {
    return this.network.ctx.env.platform === 'android';
  }

  private async prepareSharing(): Promise<void> {
    if (this.isAndroid) {
      logger.debug('getting android permissions');
      const isGranted = await this.services.permissionsService.requestFileWritePermissions();
      if (!isGranted) logger.debug('does not have permissions');
    }
    const { bleMeshLibrary, deviceStore } = this.network;
    // The other phone could never get at a device that isn't in the file.
    await deviceStore.admission.takeJoined();
    bleMeshLibrary.suspend();
  }

  private prepareSharingData(isShared: boolean, uploadId?: string): FileContent {
    const { network } = this;
    const { networkOverview: overview } = network;
    const document = network.asKvoJson;
    const address = isShared
      ? network.numbers.getNextProvisionerAddressForSharing()
      : network.numbers.provisionerMeshAddress;
    const settings = {
      ...document.kvo_network,
      provisionerMeshAddress: address.asString,
      forgottenDevices: undefined,
      returnedSceneNumbers: undefined,
      isTakenOver: undefined,
      uploadId,
      formerUploadIds: uploadId
        ? overview?.uploadIdsWith([uploadId]).slice(1)
        : overview?.cloudInfo?.uploadIds,
      ...(isShared && { shareCount: 0 }),
    };
    logger.debug('stringify network');
    // What their set-up still needs is on this phone alone.
    const unfinished = new Set(
      network.deviceStore.nodes.filter(({ setupComplete }) => !setupComplete).map(({ id }) => id),
    );
    const nodes = document.nodes.map((node) => ({
      ...node,
      configComplete: !unfinished.has(node.UUID),
      kvo_devices: node.kvo_devices.map(withoutBrokerPassword),
    }));
    const data = encodeLinvoJsonSync({ ...document, nodes, kvo_network: settings });
    return { data, fileName: fileNameFor(network.name, address) };
  }

  /** Another one may have been written there since. */
  private deleteLater(path: string): void {
    clearTimeout(waiting.get(path));
    const end = async () => {
      waiting.delete(path);
      if (await this.files.exists(path)) await this.files.unlink(path);
    };
    waiting.set(path, setTimeout(end, UNTIL_READ));
  }

  private async write(folder: string, fileName: string, text: string): Promise<string> {
    if (!(await this.files.exists(folder))) await this.files.mkdir(folder);
    const path = `${folder}/${fileName}`;
    if (await this.files.exists(path)) await this.files.unlink(path);
    await this.files.writeFile(path, text);
    return path;
  }
}

/** Former versions kept one within the address. Without it, the address alone would end the connection when it is saved. */
function withoutBrokerPassword(device: KvoDeviceJson): KvoDeviceJson {
  const { url = '' } = device.gatewayMqttSettings ?? {};
  return splitBrokerAddress(url).password ? { ...device, gatewayMqttSettings: undefined } : device;
}

/** The number counts the phones that the network was shared with. */
function fileNameFor(networkName: string, address: MeshAddress): string {
  // An imported name may hold anything, such as the way to another folder.
  const stem = kebabCase(networkName.trim()).replace(/[^\p{L}\p{M}\p{N}-]/gu, '');
  const number = FIRST_OWN_ADDRESS.asNumber - address.asNumber;
  return `${stem.replace(/^-+|-+$/g, '') || 'linvo-network'}-${number}.linvo`;
}
