import { isPhoneFull } from '@/core/services/NotStoredError';
import type { ModuleConfigurationState } from '@/devices/parts/controls/ModuleConfigurationState';

/** What the page of a module shows while the device learns what it is to do. */
export type ConfigurationStage =
  'asking to wake it' | 'did not wake' | 'phone full' | 'group failed' | 'failed' | 'done' | 'writing';

interface Configuration {
  state: ModuleConfigurationState;
  /** The device sleeps until somebody presses a button. */
  needsAttention: boolean;
  hasAttention: boolean;
}

export function configurationStage({
  state,
  needsAttention,
  hasAttention,
}: Configuration): ConfigurationStage {
  // It may have fallen asleep again since.
  if (state.type === 'success') return 'done';
  const isAsleep = needsAttention && !hasAttention;
  if (state.type !== 'error') return isAsleep ? 'asking to wake it' : 'writing';
  if (isPhoneFull(state.cause)) return 'phone full';
  if (isAsleep) return 'did not wake';
  return tagOf(state.cause) === 'InlineGroupCreationException' ? 'group failed' : 'failed';
}

const tagOf = (cause: unknown): unknown =>
  typeof cause === 'object' && cause !== null && '_tag' in cause ? cause._tag : undefined;
