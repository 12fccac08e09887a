import type { AutoConfigState } from '@/pipelines/configuration/AutoConfigAndBindingTask';

/** Which step of the page is under way: connect, configure, receive what the device is now, finish. */
export function mapAutoConfigState(state: AutoConfigState | undefined): number {
  switch (state?.type) {
    case undefined:
    case 'idle':
      return 0;
    case 'configuration':
      return state.taskState.type === 'connecting' ? 0 : 1;
    case 'provisioning':
      return 2;
    case 'complete':
      // The device has its configuration, and is yet to come back.
      return state.reason === 'configuration' ? 2 : 3;
    default:
      return 3;
  }
}
