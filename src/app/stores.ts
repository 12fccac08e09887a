import { Cause, Effect } from 'effect';
import { DebugLogStore } from '@/core/debug-log/DebugLogStore';
import type { Env } from '@/core/environment/Env';
import { Logger } from '@/core/logger/Logger';
import { type AppServices, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { fileService } from '@/core/services/FilesService';
import { shareService } from '@/core/services/ShareService';
import { TranslationService } from '@/core/translation/TranslationService';

const logger = new Logger('stores');
const translationService = new TranslationService();

/** Makes every long-lived object of the app, once, and starts those that have something to read first. */
export function stores(env: Env) {
  const debugLogStore = new DebugLogStore({ env, fileService, shareService });

  const didStoresLoad = initialize({
    translations: translationService.init(),
    debugLog: debugLogStore.init(),
  });

  return {
    env,
    debugLogStore,
    translationService,
    services: { translationService },
    didStoresLoad,
  };
}

export type Stores = ReturnType<typeof stores>;

/** One store that can't start doesn't keep the others, or the app, from starting. */
async function initialize(
  steps: Record<string, Effect.Effect<unknown, unknown, AppServices>>,
): Promise<void> {
  const programs = Object.entries(steps).map(([name, step]) =>
    step.pipe(
      Effect.withSpan(`init.${name}`),
      Effect.catchCause((cause) =>
        Effect.sync(() => logger.error(`could not start ${name}`, Cause.squash(cause))),
      ),
    ),
  );
  await runPromiseSafe(Effect.all(programs, { concurrency: 'unbounded' }).pipe(Effect.withSpan('init')));
  logger.debug('loaded stores');
}
