import { requireOptionalNativeModule } from 'expo';
import { AppRegistry } from 'react-native';

/** Lets the app go on for a while after it was left. Phones stop its timers otherwise, or all of it. */
export interface TimeUnseen {
  begin(): void;
  /** Harmless if it has ended already. */
  end(): void;
  /** iPhones say when the time is over, a second before. */
  onExpiry(listener: () => void): () => void;
}

interface Native {
  begin(): Promise<void>;
  end(): Promise<void>;
  addListener(event: 'expiry', listener: () => void): { remove(): void };
}

/** Nothing here may fail: a phone that refuses leaves the app as it is without. */
const native = () => requireOptionalNativeModule<Native>('TimeUnseen');
const ignore = () => {};

// Android's timers run as long as some task does. It ends it by itself.
AppRegistry.registerHeadlessTask('TimeUnseen', () => () => new Promise(() => {}));

export const timeUnseen: TimeUnseen = {
  begin: () => void native()?.begin().catch(ignore),
  end: () => void native()?.end().catch(ignore),
  onExpiry(listener) {
    const subscription = native()?.addListener('expiry', listener);
    return () => subscription?.remove();
  },
};
