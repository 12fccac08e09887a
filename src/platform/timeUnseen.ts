import { requireOptionalNativeModule } from 'expo';
import { AppRegistry } from 'react-native';
import { os } from './os';

/** Lets the app go on for a while after it was left. Phones stop its timers otherwise, or all of it. */
export interface TimeUnseen {
  begin(): void;
  /** Harmless if it has ended already. */
  end(): void;
  /** iPhones say when the time is over, a second before. */
  onExpiry(listener: () => void): () => void;
  /** Like `setTimeout`, which some phones hold up soon after an app was left. Answers what cancels it. */
  after(milliseconds: number, act: () => void): () => void;
}

interface Subscription {
  remove(): void;
}

interface Native {
  begin(): Promise<void>;
  end(): Promise<void>;
  /** Android only. Sends "due" with the id when the time is over. */
  remind(id: number, milliseconds: number): Promise<void>;
  addListener(event: 'expiry', listener: () => void): Subscription;
  addListener(event: 'due', listener: (reminder: { id: number }) => void): Subscription;
}

/** Nothing here may fail: a phone that refuses leaves the app as it is without. */
const native = () => requireOptionalNativeModule<Native>('TimeUnseen');
const ignore = () => {};

// Android's timers run as long as some task does. It ends it by itself.
AppRegistry.registerHeadlessTask('TimeUnseen', () => () => new Promise(() => {}));

let reminders = 0;

export const timeUnseen: TimeUnseen = {
  begin: () => void native()?.begin().catch(ignore),
  end: () => void native()?.end().catch(ignore),
  onExpiry(listener) {
    const subscription = native()?.addListener('expiry', listener);
    return () => subscription?.remove();
  },
  after(milliseconds, act) {
    const phone = os.name === 'android' ? native() : null;
    if (!phone) {
      const timer = setTimeout(act, milliseconds);
      return () => clearTimeout(timer);
    }
    const own = ++reminders;
    const subscription = phone.addListener('due', ({ id }) => {
      if (id !== own) return;
      subscription.remove();
      act();
    });
    phone.remind(own, milliseconds).catch(ignore);
    return () => subscription.remove();
  },
};
