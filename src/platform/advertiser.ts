import { requireNativeModule } from 'expo';

/** Sends a few bytes to whoever listens nearby, without a connection. */
export interface Advertiser {
  /** Takes hexadecimal text, in place of what is on the air. Rejects if the phone can't send it. */
  start(payload: string): Promise<void>;
  /** Harmless while nothing is on the air. */
  stop(): Promise<void>;
}

const native = (): Advertiser => requireNativeModule('Advertiser');

export const advertiser: Advertiser = {
  start: async (payload) => native().start(payload),
  stop: async () => native().stop(),
};
