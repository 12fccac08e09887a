import type { Stores } from '@/app/stores';
import { fileService } from '@/core/services/FilesService';
import type { NetworkComparison } from '@/network/networks/compareNetworks';
import { simulator } from '../simulator';

/** Somebody shares the active network, and another app keeps the file. Answers where. */
export async function shareNetwork({ networkStore }: Stores): Promise<string> {
  await networkStore.networkActive!.onPressShare();
  const { name, text } = simulator.phone.shareSheet.shared.at(-1)!;
  const received = `${fileService.paths.CachesDirectoryPath}/${name}`;
  await fileService.writeFile(received, text);
  return received;
}

/** Opens the file, in place of what the phone has of the network. Answers what the app says about the two. */
export async function openNetworkFile(
  { networkStore }: Stores,
  url: string,
  keepsRest: boolean,
): Promise<NetworkComparison | undefined> {
  await networkStore.imports.processImport(url);
  const status = networkStore.imports.importStatus;
  const isKnown = status.type === 'error' && status.reason === 'duplicate';
  if (isKnown)
    await networkStore.imports.replaceNetworkById(status.network.meshUUID, status.network, keepsRest);
  if (networkStore.imports.importStatus.type !== 'success') throw new Error('The file could not be opened');
  return isKnown ? status.comparison : undefined;
}
