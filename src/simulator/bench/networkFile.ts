import type { NetworkComparison } from '@/network/versions/compareNetworks';
import type { App } from './runApp';

type Phone = Pick<App, 'networkStore' | 'phone'>;

/** Somebody shares the active network, and another app keeps the file. Answers where. */
export async function shareNetwork({ networkStore, phone }: Phone): Promise<string> {
  await networkStore.networkActive!.onPressShare();
  const { name, text } = phone.shareSheet.shared.at(-1)!;
  const received = `${phone.files.paths.CachesDirectoryPath}/${name}`;
  await phone.files.writeFile(received, text);
  return received;
}

/** Somebody shares the active network, and somebody else opens the file on a phone of their own. */
export async function handOver(from: Phone, to: Phone, keepsRest: boolean) {
  const url = await shareNetwork(from);
  await to.phone.files.writeFile(url, await from.phone.files.readFile(url));
  return openNetworkFile(to, url, keepsRest);
}

/** Opens the file, in place of what the phone has of the network. Answers what the app says about the two. */
export async function openNetworkFile(
  { networkStore }: Pick<App, 'networkStore'>,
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
