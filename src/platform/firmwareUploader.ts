import { requireNativeModule } from 'expo';
import { AppState, PermissionsAndroid } from 'react-native';
import { appState } from './appState';
import { os } from './os';

export interface FirmwareUpload {
  deviceAddress: string;
  /** For the notification that Android shows meanwhile. */
  deviceName: string | null;
  /** The address of the firmware package. */
  filePath: string;
  /** iOS finds the device again under a name made for this upload. */
  alternativeAdvertisingNameEnabled: boolean;
  /** After how many packets the device tells what it has; 0 leaves it to the phone. */
  packetReceiptNotificationParameter?: number;
  /** Whether the device tells it at all. This and what follows: Android only. */
  packetsReceiptNotificationsEnabled?: boolean | null;
  /** How often a lost connection is made anew. */
  retries?: number | null;
  maxMtu?: number | null;
}

export interface FirmwareProgress {
  /** From 0 to 100. */
  percent: number;
}

/** Sends firmware to a device in update mode. One upload runs at a time. */
export interface FirmwareUploader {
  /** Rejects with a `message` and a `code`. */
  start(upload: FirmwareUpload): Promise<void>;
  /** The running upload then rejects. */
  abort(): Promise<void>;
  onProgress(listener: (progress: FirmwareProgress) => void): () => void;
}

interface Native extends Pick<FirmwareUploader, 'start' | 'abort'> {
  addListener(event: 'progress', listener: (progress: FirmwareProgress) => void): { remove(): void };
}

const native = (): Native => requireNativeModule('FirmwareUploader');

const ANDROID_13 = 33;

/** Android shows there how far the upload is, with or without the app. The device doesn't wait for the answer. */
function askForNotification(): void {
  if (os.name !== 'android' || os.version < ANDROID_13) return;
  PermissionsAndroid.request(PermissionsAndroid.PERMISSIONS.POST_NOTIFICATIONS).catch(() => {});
}

const whenSeen = () =>
  new Promise<void>((resolve) => {
    if (AppState.currentState === 'active') return resolve();
    const stopListening = appState.onChange((state) => {
      if (state !== 'active') return;
      stopListening();
      resolve();
    });
  });

export const firmwareUploader: FirmwareUploader = {
  async start(upload) {
    askForNotification();
    try {
      await native().start(upload);
    } catch (error) {
      // Android goes on with an upload of an app that was left, but begins none.
      if ((error as { code?: string }).code !== 'UNSEEN') throw error;
      await whenSeen();
      await native().start(upload);
    }
  },
  abort: () => native().abort(),
  onProgress(listener) {
    const subscription = native().addListener('progress', listener);
    return () => subscription.remove();
  },
};
