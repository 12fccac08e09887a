import { Cause, Effect } from 'effect';
import { DebugLogStore } from '@/core/debug-log/DebugLogStore';
import { buildSettings } from '@/core/environment/buildSettings';
import type { Env } from '@/core/environment/Env';
import { Logger } from '@/core/logger/Logger';
import { type AppServices, provideLinkServices, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import { fileService } from '@/core/services/FilesService';
import { shareService } from '@/core/services/ShareService';
import { FeedbackStore } from '@/design-system/feedback/FeedbackStore';
import { linkServices } from '@/link/linkServices';
import { headlessStores } from './headlessStores';
import { postToTracker } from './postToTracker';

provideLinkServices(linkServices);

const logger = new Logger('stores');

/** Makes every long-lived object of the app, once, and starts those that have something to read first. */
export function stores(env: Env) {
  const debugLogStore = new DebugLogStore({ env, fileService, shareService });
  const { projectId, epicId } = buildSettings.tracker;
  const feedbackStore = new FeedbackStore({
    env: {
      shortcut: { token: env.feedback.token, projectId, epicId },
      post: postToTracker,
      logger: new Logger('store:feedback'),
    },
  });
  const { backupStore, ...headless } = headlessStores(env);
  const { translationService, permissionsStore, bleAdapterStore, appStore, networkStore } = headless;

  const didStoresLoad = initialize({
    translations: translationService.init(),
    backup: backupStore.init(),
    debugLog: debugLogStore.init(),
    app: appStore.init(),
    permissions: permissionsStore.init(),
    ble: bleAdapterStore.init(),
    network: Effect.promise(() => networkStore.initStore()),
  }).finally(() => networkStore.setIsLoadingAppComplete(true));

  return {
    env,
    debugLogStore,
    feedbackStore,
    ...headless,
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
