import { action, observable } from 'mobx';
import { systemAlert } from '@/platform/systemAlert';
import { isIOS } from '../utilities/platform';
import type { DialogRequest, QueuedDialog } from './DialogRequest';

/** The questions that the app has for its user. iPhones ask them in their own alerts. */
export class DialogStore {
  /** The first one is on the screen. Stays empty on iOS. */
  readonly dialogs = observable.array<QueuedDialog>([], { deep: false });

  private shown = 0;

  /** Answers what takes the request back. An iPhone's own alert stays until somebody answers it. */
  show = action((request: DialogRequest): (() => void) => {
    if (isIOS) {
      const { title, message, buttons, options } = request;
      systemAlert.show({ title, message, buttons, options });
      return () => {};
    }
    const queued: QueuedDialog = {
      ...request,
      id: this.shown++,
      hide: action(() => {
        this.dialogs.remove(queued);
      }),
    };
    this.dialogs.push(queued);
    return queued.hide;
  });

  /** Takes away what is on the screen. */
  hide = action((): void => {
    this.dialogs.shift();
  });

  hideAll = action((): void => {
    this.dialogs.clear();
  });
}
