/*
 * Models how far the firmware update of one node has come as a union told apart by `type`, and
 * turns a state into a short log text. Phases that run a task of their own carry its state in
 * `taskState`, so one value holds both the outer phase and the inner step. The text joins the two
 * with a slash.
 */
import type { ScanAdvertisement } from '@/link/scan/ScanAdvertisement';
import {
  type AutoProvisioningState,
  autoProvisioningStateDebugDescription,
} from '../provisioning/AutoProvisioningAndBindingTask';
import { type OtaPrepareState, otaPrepareStateDebugDescription } from './OtaPrepareTask';
import { type OtaUpdateState, otaUpdateDebugDescription } from './OtaUpdateTask';

export type AutoOtaState =
  | { type: 'idle' | 'complete' }
  | { type: 'preparing'; taskState: OtaPrepareState }
  | { type: 'updating'; taskState: OtaUpdateState }
  | { type: 'verifying'; macBytes: string }
  /** The device is back, as a new one or as a member of the network. */
  | { type: 'completeOta'; deviceServices: 'provisioning'; advertisement: ScanAdvertisement }
  | { type: 'completeOta'; deviceServices: 'proxy'; id: string }
  | { type: 'restoring'; taskState: AutoProvisioningState }
  | {
      type: 'error';
      /**
       * `AutoOtaTask.retry()` picks the phase to resume from this reason; `fatalError` matches
       * none, so a retry ends in it again.
       */
      reason: 'preparingError' | 'updatingError' | 'notFoundAfterOta' | 'restoringError' | 'fatalError';
    };

export function autoOtaStateDebugDescription(state: AutoOtaState): string {
  switch (state.type) {
    case 'preparing':
      return `preparing/${otaPrepareStateDebugDescription(state.taskState)}`;
    case 'updating':
      return `updating/${otaUpdateDebugDescription(state.taskState)}`;
    case 'verifying':
      return `verifying/${state.macBytes}`;
    case 'completeOta':
      // Gives `completeOta/proxy`, for example, without the id or advertisement.
      return `completeOta/${state.deviceServices}`;
    case 'restoring':
      return `restoring/${autoProvisioningStateDebugDescription(state.taskState)}`;
    case 'error':
      return `error/${state.reason}`;
    default:
      // Only `idle` and `complete` get here; a type added without its own case would silently lose
      // its details.
      return state.type;
  }
}
