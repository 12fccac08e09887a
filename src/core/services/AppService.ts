import { Observable, share } from 'rxjs';
import { appState } from '@/platform/appState';
import { os } from '@/platform/os';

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
