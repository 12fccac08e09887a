import { hide, preventAutoHideAsync, setOptions } from 'expo-splash-screen';

/** What a phone shows from the touch on the app's icon on. */
export interface LaunchScreen {
  /** Keeps it until there is a page, instead of the first view that is drawn. */
  keep(): void;
  end(): void;
}

export const launchScreen: LaunchScreen = {
  keep() {
    setOptions({ fade: true, duration: 200 });
    preventAutoHideAsync().catch(() => {});
  },
  end: hide,
};
