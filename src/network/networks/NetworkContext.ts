/*
 * Bundles the services that a network reaches through its ctx, among them the store that lists it
 * and the mesh library, into one object type. Importing types alone, it names NetworkStore without
 * an import cycle at run time.
 */
import type { BleMeshLibrary } from '@/bluetooth-mesh/BleMeshLibrary';
import type { Env } from '@/core/environment/Env';
import type { MetricsService } from '@/core/metrics/metricsService';
import type { mmkvService } from '@/core/services/MMKVService';
import type { timeService } from '@/core/services/TimeService';
import type { TranslationService } from '@/core/translation/TranslationService';
import type { BackupStore } from '@/mesh/backups/BackupStore';
import type { NetworkStore } from './NetworkStore';

/** What every network works with; the network store hands it in. */
export interface NetworkContext {
  env: Env;
  networkStore: NetworkStore;
  bleMeshLibrary: BleMeshLibrary;
  translationService: TranslationService;
  timeService: typeof timeService;
  backupStore: BackupStore;
  mmkvService: typeof mmkvService;
  metricsService: MetricsService;
}
