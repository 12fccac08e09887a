/*
 * Builds a modal `dialog` element from a request for an alert, in the look of the given system,
 * and hands each press on a button to `onChoice`. A press closes nothing here: the alert stays
 * until the caller runs the returned function. The style sheet lies inside the dialog, so it
 * leaves the page together with it.
 */
import type { OperatingSystem } from '@/platform/os';
import type { SystemAlertButton, SystemAlertRequest } from '@/platform/systemAlert';
import { ANDROID_DIALOG } from './androidDialog';
import { element } from './element';

/**
 * In a pair, `flex: 1`, `min-width: 0` and `nowrap` give both buttons 135 of the 270 pixels,
 * however long their texts are. A long text then overflows its button, which is what `drawAlert`
 * measures at its end.
 */
const IPHONE = `
  .system-alert { all: unset; position: fixed; inset: 0; margin: auto; width: 270px; height: fit-content;
    border-radius: 14px; overflow: hidden; text-align: center;
    font: 13px/1.3 -apple-system, system-ui, sans-serif; color: light-dark(#000, #fff);
    background: light-dark(#f2f2f7f2, #2c2c2ef2); backdrop-filter: blur(20px) }
  .system-alert::backdrop { background: #0005 }
  .system-alert h2 { margin: 19px 16px 0; font-size: 17px; font-weight: 600 }
  .system-alert p { margin: 3px 16px 0; white-space: pre-line; max-height: 50vh; overflow: auto; outline: 0 }
  .system-alert div { margin-top: 19px; display: flex; flex-direction: column }
  .system-alert div.pair { flex-direction: row }
  .system-alert button { all: unset; flex: 1; box-sizing: border-box; padding: 11px 8px; cursor: pointer;
    font-size: 17px; color: light-dark(#007aff, #0a84ff); border: 0 solid #8885; border-top-width: .5px }
  .system-alert div.pair button { white-space: nowrap; min-width: 0 }
  .system-alert div.pair button + button { border-left-width: .5px }
  .system-alert button:active { background: #8883 }
  .system-alert button.cancel { font-weight: 600 }
  .system-alert button.destructive { color: light-dark(#ff3b30, #ff453a) }
`;

/**
 * The shared button rule reads `--color`, so it has to be set here.
 */
const ANDROID = `${ANDROID_DIALOG}
  .system-alert { --color: light-dark(#634e00, #e9c400) }
  .system-alert h2 { margin: 0; font-size: 20px; line-height: 1.35; font-weight: 400 }
  .system-alert p { margin: 16px 0 0; white-space: pre-line; max-height: 50vh; overflow: auto; outline: 0; opacity: .8 }
`;

/** Draws the phone's alert above everything on the page, and returns the function that takes it away. */
export function drawAlert(
  { title, message, buttons = [], options }: SystemAlertRequest,
  { name }: OperatingSystem,
  onChoice: (button: SystemAlertButton) => void,
): () => void {
  // The shared Android rules apply by the class `android-dialog`, so the class and the style have
  // to be chosen together.
  const [look, style] = name === 'ios' ? ['', IPHONE] : ['android-dialog', ANDROID];
  const dialog = element('dialog', `system-alert ${look}`);
  dialog.setAttribute('role', 'alertdialog');
  dialog.setAttribute('aria-label', title);
  dialog.style.colorScheme = options?.userInterfaceStyle ?? '';
  // The browser's own way to cancel, such as Escape, would close the dialog without a choice.
  dialog.addEventListener('cancel', (event) => event.preventDefault());
  const row = element('div', buttons.length === 2 ? 'pair' : '');
  for (const button of buttons) {
    const view = element('button', button.style ?? '', button.text);
    if (button.testID) view.dataset.testid = button.testID;
    view.addEventListener('click', () => onChoice(button));
    row.append(view);
  }
  dialog.append(element('style', '', style), element('h2', '', title));
  if (message) dialog.append(element('p', '', message));
  dialog.append(row);
  document.body.append(dialog);
  // Throws for a dialog that is not in the document, so it has to come after `append`.
  dialog.showModal();
  // As an iPhone does with texts that are too long to stand side by side.
  if ([...row.children].some((view) => view.scrollWidth > view.clientWidth)) row.className = '';
  // Taking the alert away doesn't call `onChoice`, and doing it twice does no harm.
  return () => dialog.remove();
}
