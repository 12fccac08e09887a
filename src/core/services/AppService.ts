import { Context, Layer, Stream } from 'effect';
import { Observable, share } from 'rxjs';
import { appState } from '@/platform/appState';
import { os } from '@/platform/os';
import { platformStream } from './platformStream';

/** Whether the app is at the front: "active", "background" and others as the phone names them. */
export class AppService extends Context.Service<
  AppService,
  { readonly appStatus: Stream.Stream<string>; readonly os: string }
>()('AppService') {
  static readonly Live = Layer.sync(AppService, () => ({
    // Streams are made for those who ask, since their library is large and the app's start can do without.
    get appStatus() {
      return platformStream(appState.onChange);
    },
    os: os.name,
  }));
  static readonly Mock = Layer.sync(AppService, () => ({ appStatus: Stream.empty, os: 'android' }));
}

export const appService = {
  /**
   * Shared by all observers. The first one hears "active" at once; later ones hear only later changes.
   * It goes on listening when they leave.
   */
  rxAppState: new Observable<string>((observer) => {
    observer.next('active');
    return appState.onChange((state) => observer.next(state));
  }).pipe(share({ resetOnRefCountZero: false, resetOnComplete: false, resetOnError: false })),
  os: os.name,
};
