import type { Links } from '@/platform/links';
import { Signal } from './Signal';

const OTHER_APPS = /^(https?|mailto|tel):/;

/** Links from and to the app. `?link=...` in the page's address is the link that started it. */
export class PhoneLinks implements Links {
  /** Every link that the app opened, and "app-settings:". */
  readonly opened: string[] = [];
  /** Says for which links another app is installed. */
  isInstalled = (url: string): boolean => OTHER_APPS.test(url);
  /** Shows pages of simulated sites, and answers whether a link leads to one. */
  browse: (url: string) => boolean = () => false;
  private readonly received = new Signal<string>();
  private readonly settingsOpened = new Signal();

  onLink = this.received.add;

  onSettingsOpened = this.settingsOpened.add;

  canOpen = async (url: string): Promise<boolean> => this.isInstalled(url);

  open = async (url: string): Promise<void> => {
    if (!this.isInstalled(url)) throw new Error(`No app on the phone opens ${url}`);
    this.opened.push(url);
    if (!this.browse(url)) globalThis.window?.open(url, '_blank', 'noopener');
  };

  launchLink = async (): Promise<string | null> =>
    new URLSearchParams(globalThis.location?.search).get('link');

  openAppSettings = async (): Promise<void> => {
    this.opened.push('app-settings:');
    this.settingsOpened.emit();
  };

  /** Another app, or a code that the camera app read, hands the running app a link. */
  receive(url: string): void {
    this.received.emit(url);
  }
}
