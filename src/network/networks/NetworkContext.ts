import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { MeshAddress } from '@/bluetooth-mesh/values/MeshAddress';
import type { NetworkId } from '@/bluetooth-mesh/values/NetworkId';
import type { NetworkKey } from '@/bluetooth-mesh/values/NetworkKey';
import type { Env } from '@/core/environment/Env';
import type { MetricsService } from '@/core/metrics/metricsService';
import type { mmkvService } from '@/core/services/MMKVService';
import type { timeService } from '@/core/services/TimeService';
import type { TranslationService } from '@/core/translation/TranslationService';
import type { BackupStore } from '@/mesh/backups/BackupStore';
import type { NetworkStore } from './NetworkStore';

/** The mesh library's value types, which the stores take from the composition root. */
export interface MeshValueTypes {
  MeshAddress: typeof MeshAddress;
  NetworkId: typeof NetworkId;
  NetworkKey: typeof NetworkKey;
}

/** What every network works with; the network store hands it in. */
export interface NetworkContext {
  env: Env;
  meshService: MeshValueTypes;
  networkStore: NetworkStore;
  bleMeshLibrary: BleMeshLibrary;
  translationService: TranslationService;
  timeService: typeof timeService;
  backupStore: BackupStore;
  mmkvService: typeof mmkvService;
  metricsService: MetricsService;
}
