import { links } from '@/platform/links';

/** Links that the app opens, and links that open the app. */
export const linkingService = {
  canOpenURL: links.canOpen,
  openURL: links.open,
  getInitialURL: links.launchLink,
  /** Hears each link that reaches the running app. */
  addEventListener: (listener: (event: { url: string }) => void): { remove(): void } => ({
    remove: links.onLink((url) => listener({ url })),
  }),
};
