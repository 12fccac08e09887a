import type { SystemAlertButton, SystemAlertRequest } from '@/platform/systemAlert';
import type { IconKind } from '../icons/IconKind';

export type DialogButton = SystemAlertButton;
export type DialogOptions = NonNullable<SystemAlertRequest['options']>;

export interface DialogRequest extends SystemAlertRequest {
  /** Drawn above the title on Android. */
  icon?: IconKind;
}

/** A request that waits for its turn or is on the screen. */
export interface QueuedDialog extends DialogRequest {
  id: number;
  /** Takes this very request out of the queue. */
  hide: () => void;
}
