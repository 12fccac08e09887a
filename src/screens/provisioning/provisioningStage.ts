import type { AutoProvisioningState } from '@/pipelines/provisioning/AutoProvisioningAndBindingTask';

/** "asleep": the device has to be woken. "lost": the task can't go on, but another one may. */
export type ProvisioningStage = 'working' | 'asleep' | 'outdated' | 'done' | 'failed' | 'lost';

/** Where adding a device stands, for its page. */
export function provisioningStage(
  state: AutoProvisioningState | undefined,
  needsAttention = false,
): ProvisioningStage {
  switch (state?.type) {
    case undefined:
      return 'failed';
    case 'error':
      return state.reason === 'fatalError' ? 'lost' : 'failed';
    case 'updateAvailable':
      return 'outdated';
    case 'complete':
      return 'done';
    case 'provisioning':
    case 'binding': {
      const { taskState } = state;
      const isAsleep = taskState.type === 'connecting' && taskState.wakeupMaybeRequired;
      return needsAttention && isAsleep ? 'asleep' : 'working';
    }
    default:
      return 'working';
  }
}

/** Connecting, asking the device, configuring it. */
export function provisioningStep(state: AutoProvisioningState): 0 | 1 | 2 {
  if (state.type === 'idle') return 0;
  if (state.type !== 'provisioning') return 2;
  return state.taskState.type === 'connecting' ? 0 : 1;
}
