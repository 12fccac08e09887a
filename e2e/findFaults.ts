import type { Page } from '@playwright/test';

/** What keeps people from a page who use a keyboard or a screen reader: the broken rule, and the element. */
export const findFaults = (page: Page): Promise<string[]> =>
  page.evaluate(() => {
    const buttons =
      '[role^=button], [role=switch], [role=radio], [role=checkbox], [role=tab], [role=menuitem]';
    // Glyphs of the icon font say nothing.
    const plain = (text: string) => text.replace(/[\s\uE000-\uF8FF]/g, '');
    const name = (element: Element) => plain(element.ariaLabel || element.textContent!);
    const description = (element: Element) =>
      element
        .getAttribute('aria-describedby')
        ?.split(' ')
        .map((id) => document.getElementById(id)) ?? [];
    const isThere = (element: Element) =>
      element.checkVisibility({ visibilityProperty: true }) &&
      !element.closest('[aria-hidden=true], [inert]');

    /** The texts in an element that can be seen and aren't kept from screen readers. */
    const shows = (element: Element): string[] => {
      const texts = document.createTreeWalker(element, NodeFilter.SHOW_TEXT);
      const shown: string[] = [];
      while (texts.nextNode()) {
        const { data, parentElement } = texts.currentNode as Text;
        if (plain(data) && isThere(parentElement!)) shown.push(plain(data));
      }
      return shown;
    };
    const hidesText = (button: Element) => {
      if (!button.ariaLabel) return false;
      const said = [button, ...description(button)].map((part) => part && name(part)).join();
      return shows(button).some((text) => !said.includes(text));
    };
    /** A press on what stands beside a button may do the same. */
    const isLabel = (target: Element) =>
      [...document.querySelectorAll(buttons)].some((button) => name(button).includes(name(target)));
    const tellsValue = ({ ariaValueText, ariaValueNow, ariaValueMin, ariaValueMax }: Element) =>
      ariaValueText &&
      ariaValueNow &&
      Number(ariaValueMin) <= Number(ariaValueNow) &&
      Number(ariaValueNow) <= Number(ariaValueMax);

    const rules: [fault: string, of: string, isFault: (element: Element) => unknown][] = [
      ['has no name', `${buttons}, [role=slider], [role=progressbar]`, (control) => !name(control)],
      [
        'lies in another button',
        `${buttons}, [role=slider]`,
        (control) => control.parentElement!.closest(buttons),
      ],
      ['shows what its name leaves out', buttons, hidesText],
      ["doesn't tell its value", '[role=slider]', (slider) => !tellsValue(slider)],
      [
        'takes a finger, but no key',
        '[role=presentation][tabindex="-1"]',
        (target) =>
          // Of those that take a finger, no text can be selected.
          (target as HTMLElement).style.userSelect === 'none' &&
          shows(target).length > 0 &&
          !target.closest(buttons) &&
          !target.querySelector(buttons) &&
          !isLabel(target),
      ],
    ];
    return rules.flatMap(([fault, of, isFault]) =>
      [...document.querySelectorAll(of)]
        .filter((element) => isThere(element) && isFault(element))
        .map((element) => `${fault}: ${element.outerHTML}`),
    );
  });
