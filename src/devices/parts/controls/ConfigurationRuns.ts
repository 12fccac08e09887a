import type { Effect } from 'effect';
import { type AppServices, runPromiseSafe } from '@/core/runtime/linvoRuntime';
import type { ModuleConfigurationState } from './ModuleConfigurationState';

/** Writes the modules of one device, one run after another: two at a time would mix what they write. */
export class ConfigurationRuns {
  private last: Promise<unknown> = Promise.resolve();

  /** `finish` follows the last run, whatever its outcome is. An abort ends a run after the step that is under way. */
  start(
    program: Effect.Effect<void, unknown, AppServices>,
    finish: () => Promise<unknown>,
    signal?: AbortSignal,
  ): Promise<ModuleConfigurationState> {
    const run = async (): Promise<ModuleConfigurationState> => {
      if (signal?.aborted) return { type: 'idle' };
      try {
        await runPromiseSafe(program, { signal });
        return { type: 'success' };
      } catch (cause) {
        return { type: 'error', cause };
      }
    };
    const outcome = this.last.then(run).then(async (state) => {
      if (this.last === outcome) await finish();
      return state;
    });
    this.last = outcome;
    return outcome;
  }
}
