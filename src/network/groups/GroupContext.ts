/*
 * Bundles what groups get from outside: the store's own needs, and for each group also the store,
 * through which it finds its siblings.
 */
import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { Env } from '@/core/environment/Env';
import type { TranslationService } from '@/core/translation/TranslationService';
import type { Network } from '../networks/Network';
import type { GroupStore } from './GroupStore';

export interface GroupStoreContext {
  network: Network;
  translationService: TranslationService;
  bleMeshLibrary: BleMeshLibrary;
  env: Env;
}

export interface GroupContext extends GroupStoreContext {
  groupStore: GroupStore;
}
