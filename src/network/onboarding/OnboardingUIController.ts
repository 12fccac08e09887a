/*
 * Keeps the index of the shown page as observable state: `navigate` moves it, and `finish` resets
 * it and has the network store dismiss the pages.
 */
import { action, makeObservable, observable } from 'mobx';
import { Logger } from '@/core/logger/Logger';

const logger = new Logger('store:onboardingUIController');

/** The pages that welcome a new user. */
export class OnboardingUIController {
  activeIndex = 0;
  readonly screenCount = 3;

  constructor(private readonly ctx: { networkStore: { dismissOnboarding(): Promise<void> } }) {
    makeObservable(this, { activeIndex: observable, navigate: action, finish: action });
  }

  navigate(index: number): void {
    // Takes 0 to 2; with any other index the page stays as it is.
    if (index >= 0 && index < this.screenCount) this.activeIndex = index;
  }

  finish(): void {
    logger.debug('finish');
    this.activeIndex = 0;
    this.ctx.networkStore.dismissOnboarding();
  }
}
