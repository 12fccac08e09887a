import { addEventListener, canOpenURL, getInitialURL, openSettings, openURL } from 'expo-linking';

/** Links that the app opens, and links that open the app. */
export interface Links {
  canOpen(url: string): Promise<boolean>;
  /** Rejects when no app on the phone takes the link. */
  open(url: string): Promise<unknown>;
  /** The link that started the app. */
  launchLink(): Promise<string | null>;
  /** Hears each link that reaches the running app. */
  onLink(listener: (url: string) => void): () => void;
  /** Opens the page of the system settings where the app's permissions are. */
  openAppSettings(): Promise<void>;
}

export const links: Links = {
  canOpen: canOpenURL,
  open: openURL,
  launchLink: getInitialURL,
  onLink(listener) {
    const subscription = addEventListener('url', ({ url }) => listener(url));
    return () => subscription.remove();
  },
  openAppSettings: openSettings,
};
