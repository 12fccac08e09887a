import type { ComponentType } from 'react';
import { Logger } from '@/core/logger/Logger';
import { whenIdle } from './whenIdle';

const logger = new Logger('latePages');
const pages = new Set<LatePage>();

/** A page whose code is loaded when somebody first opens it, or when the app has time. */
export class LatePage {
  /** The page itself, once it is there. */
  component?: ComponentType;
  private loading?: Promise<ComponentType>;

  constructor(private readonly bring: () => Promise<ComponentType>) {
    pages.add(this);
  }

  load(): Promise<ComponentType> {
    this.loading ??= this.bring().then(
      (component) => {
        this.component = component;
        return component;
      },
      (error) => {
        // The next attempt may find the network back.
        this.loading = undefined;
        throw error;
      },
    );
    return this.loading;
  }
}

/** Loads what nobody has opened yet, a page at a time, so that it opens at once later. */
export async function loadPagesInIdleMoments(): Promise<void> {
  for (const page of pages) {
    await whenIdle();
    await page.load().catch((error) => logger.warn('could not load a page ahead', error));
  }
}
