import { Effect, Option } from 'effect';
import type { NetworkStoreDatabase } from '@/mesh/formats/networkList';
import type { KeyValueStore } from '@/platform/keyValueStore';
import { loadNetworkDatabase } from './loadNetworkDatabase';

/**
 * What a damaged list still tells: its networks have records of their own, which hold all but the link to the
 * cloud, and the lock has to hold.
 */
export function salvageNetworkList(
  text: string,
  store: KeyValueStore,
): Pick<NetworkStoreDatabase, 'networks' | 'active' | 'adminPin'> {
  const textsOf = (field: string) =>
    Array.from(text.matchAll(new RegExp(`"${field}":"([^"]*)"`, 'g')), ([, value = '']) => value);
  const networks = [...new Set(textsOf('id'))].flatMap((id) => {
    const stored = Option.getOrUndefined(Effect.runSync(Effect.option(loadNetworkDatabase(store, id))));
    return stored ? [{ id, name: stored.document.meshName, isArchived: false, cloudInfo: null }] : [];
  });
  return { networks, active: textsOf('active')[0] ?? null, adminPin: textsOf('adminPin')[0] ?? null };
}
