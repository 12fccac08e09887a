/*
 * Draws a page that is given as data: a bar with the host and a Close button, then title, text,
 * fields and actions, in a modal dialog that fills the screen. Pressing an action closes the
 * dialog and passes on what was typed; if the action answers with another page, that is drawn anew
 * under the same address. Whatever closes a dialog, its `close` event ends the listening for links
 * and removes it.
 */
import { element } from './element';
import type { PhoneLinks } from './PhoneLinks';

export interface WebPage {
  title: string;
  text?: string;
  /** By the name under which an action gets what was typed. */
  fields?: Readonly<Record<string, { label: string; type: 'email' | 'password' | 'text' }>>;
  /** By its text. Answers the page that follows; without one, the browser closes. */
  actions?: Readonly<Record<string, (typed: Readonly<Record<string, string>>) => WebPage | undefined>>;
}

const STYLE = `
  .web-page { all: unset; position: fixed; inset: 0; box-sizing: border-box; padding: 0 24px 24px; overflow: auto;
    font: 16px/1.5 Inter, system-ui, sans-serif; color: light-dark(#1d1b20, #e6e0e9);
    background: light-dark(#fff, #1b191c) }
  .web-page > div { display: flex; align-items: center; gap: 12px; margin: 0 -24px 32px; padding: 48px 24px 12px;
    font-size: 13px; background: light-dark(#f0eef1, #2b2930) }
  .web-page > div p { flex: 1; margin: 0; overflow: hidden; text-overflow: ellipsis; white-space: nowrap }
  .web-page h2 { margin: 0 0 8px; font-size: 24px; line-height: 1.3 }
  .web-page button { all: unset; cursor: pointer; color: light-dark(#0b57d0, #a8c7fa) }
  .web-page input, .web-page > button { all: unset; display: block; box-sizing: border-box; width: 100%;
    margin-top: 16px; padding: 12px 16px; border-radius: 12px }
  .web-page input { background: light-dark(#0000000f, #ffffff14) }
  .web-page > button { cursor: pointer; color: light-dark(#0b57d0, #a8c7fa); text-align: center;
    font-weight: 600; background: light-dark(#0b57d01a, #a8c7fa26) }
  .web-page :focus-visible { outline: 2px solid currentcolor }
`;

/** Opens the phone's browser above the app, until somebody closes it or a link brings the app to the front. */
export function drawWebPage(address: string, page: WebPage, links: Pick<PhoneLinks, 'onLink'>): void {
  // Outside a browser nothing opens, so no action runs either.
  if (!globalThis.document) return;
  const { title, text, fields = {}, actions = {} } = page;
  const dialog = element('dialog', 'web-page');
  dialog.setAttribute('aria-label', title);
  const bar = element('div', '');
  const close = element('button', '', 'Close');
  close.addEventListener('click', () => dialog.close());
  // `new URL` throws if the address is not a complete one. Nothing is on the page or listening by
  // then.
  bar.append(element('p', '', new URL(address).host), close);
  dialog.append(element('style', '', STYLE), bar, element('h2', '', title));
  if (text) dialog.append(element('p', '', text));
  // The key of a field becomes the `name` of its input, and from there the key of the typed text:
  // fields `email` and `password` reach the action as `{ email: '…', password: '…' }`.
  const inputs = Object.entries(fields).map(([name, { label, type }]) => {
    const input = element('input', '');
    Object.assign(input, { name, type, placeholder: label, ariaLabel: label });
    dialog.append(input);
    return input;
  });
  for (const [label, act] of Object.entries(actions)) {
    const button = element('button', '', label);
    button.addEventListener('click', () => {
      // The `close` event comes later, not within this call, so the next page may be drawn before
      // this one is removed. The inputs can still be read, since `inputs` holds them.
      dialog.close();
      const next = act(Object.fromEntries(inputs.map(({ name, value }) => [name, value])));
      if (next) drawWebPage(address, next, links);
    });
    dialog.append(button);
  }
  // A link closes the page without running an action.
  const stopListening = links.onLink(() => dialog.close());
  dialog.addEventListener('close', () => {
    stopListening();
    dialog.remove();
  });
  document.body.append(dialog);
  dialog.showModal();
}
