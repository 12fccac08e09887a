import type { JSHandle, Page } from '@playwright/test';
import { flows } from './flows.mts';

interface Navigation {
  /** Nothing once a page could not be drawn. */
  getRootState(): { routes: { state?: { routeNames: string[] } }[]; routeNames: string[] } | undefined;
  resetRoot(state: { index: number; routes: unknown[] }): void;
  navigate(name: string, params: object): void;
}

export interface PageAddress {
  /** The page of the outermost stack that holds the flow. */
  flow?: string;
  name: string;
}

/** Opens any page of the app, whether a button leads there or not. */
export class EveryPage {
  private constructor(private readonly navigation: JSHandle<Navigation>) {}

  /** React keeps with each element what has drawn it, up to the navigation. */
  static async of(page: Page): Promise<EveryPage> {
    const navigation = await page.getByTestId('page.Root').evaluateHandle((element) => {
      interface Drawn {
        return: Drawn | null;
        memoizedProps: { value?: Navigation } | null;
      }
      const key = Object.keys(element).find((name) => name.startsWith('__reactFiber$')) as keyof Element;
      let drawn = element[key] as unknown as Drawn | null;
      while (drawn && !drawn.memoizedProps?.value?.getRootState) drawn = drawn.return;
      return drawn!.memoizedProps!.value!;
    });
    return new EveryPage(navigation);
  }

  async list(params: object): Promise<PageAddress[]> {
    const names = await this.navigation.evaluate((navigation) => navigation.getRootState()!.routeNames);
    const found: PageAddress[] = names.map((name) => ({ name }));
    for (const first of flows) {
      await this.open(first, params);
      const inner = await this.navigation.evaluate(
        (navigation) => navigation.getRootState()!.routes.at(-1)!.state!.routeNames,
      );
      await this.leave();
      found.push(...inner.map((name) => ({ flow: first.flow, name })));
    }
    return found.filter(({ name }) => !flows.some(({ flow }) => flow === name));
  }

  /** Ends when the code of the page is there. */
  async open({ flow, name }: PageAddress, params: object): Promise<void> {
    const route: [string, object] = flow ? [flow, { screen: name, params }] : [name, params];
    await this.navigation.evaluate(async (navigation, target) => {
      const isLoading = () =>
        [...document.querySelectorAll('[data-testid=loader]')].some((loader) => loader.checkVisibility());
      navigation.navigate(...target);
      do {
        for (let frame = 0; frame < 3; frame++) await new Promise(requestAnimationFrame);
      } while (isLoading());
      if (!navigation.getRootState()) throw new Error(`Nothing can draw ${JSON.stringify(target)}`);
    }, route);
  }

  /** Of these pages, those that have what the selector names, with the first of the subjects for which they do. */
  async having<Subject extends object>(
    selector: string,
    addresses: readonly PageAddress[],
    subjects: readonly Subject[],
  ): Promise<[PageAddress, Subject][]> {
    const found: [PageAddress, Subject][] = [];
    for (const address of addresses) {
      for (const subject of subjects) {
        await this.open(address, subject);
        const { has, isOther } = await this.navigation.evaluate((navigation, wanted) => {
          const pages = [...document.querySelectorAll('[data-testid^="page."]')];
          const front = pages.filter((page) => page.checkVisibility()).at(-1);
          navigation.resetRoot({ index: 0, routes: navigation.getRootState()!.routes.slice(0, 1) });
          return {
            has: [...(front?.querySelectorAll(wanted) ?? [])].some((part) => part.checkVisibility()),
            isOther: /No longer there|restart the app/i.test(front?.textContent ?? ''),
          };
        }, selector);
        if (has) found.push([address, subject]);
        if (has || !isOther) break;
      }
    }
    return found;
  }

  /** Back to the home, whatever the page has to say against it. */
  leave = (): Promise<void> =>
    this.navigation.evaluate((navigation) =>
      navigation.resetRoot({ index: 0, routes: navigation.getRootState()!.routes.slice(0, 1) }),
    );
}
