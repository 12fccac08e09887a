import type { AutoOtaState } from './AutoOtaState';
import type { OtaPrepareFailure, OtaPrepareState } from './OtaPrepareTask';

/** Why the update of a device has stopped, as a word for whoever explains it. */
export type UpdateProblem =
  | 'notFound'
  /** It answers through others, and the phone can't connect to it. */
  | 'indirect'
  | 'noBattery'
  /** It has nothing by which it could be found again while it waits for firmware. */
  | 'notPossible'
  /** It has its firmware, but not yet what it had in the network. */
  | 'lacksSetup'
  | 'other';

const ofPreparation: { readonly [reason in OtaPrepareFailure['reason']]?: UpdateProblem } = {
  notFound: 'notFound',
  noVersion: 'notFound',
  indirect: 'indirect',
  noBattery: 'noBattery',
  noMacBytes: 'notPossible',
};

export function problemOf(state: AutoOtaState, preparation?: OtaPrepareState): UpdateProblem | undefined {
  if (state.type !== 'error') return undefined;
  switch (state.reason) {
    case 'notFoundAfterOta':
      return 'notFound';
    case 'restoringError':
      return 'lacksSetup';
    case 'preparingError':
      return (preparation?.type === 'error' && ofPreparation[preparation.reason]) || 'other';
    default:
      return 'other';
  }
}
