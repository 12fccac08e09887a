/*
 * Shows a modal dialog with a time field and answers a promise for the chosen time. OK, Enter,
 * Cancel and the back key do no more than close the dialog; its `close` event then cleans up and
 * resolves, so the promise has one way to end. The answer carries the hours and minutes from the
 * field, not the day of the `date` that came in.
 */
import type { BackButton } from '@/platform/backButton';
import type { OpenTimePicker } from '@/platform/timePicker';
import { ANDROID_DIALOG } from './androidDialog';
import { element } from './element';
import { dateAt, timeOf } from './timeInput';

const STYLE = `${ANDROID_DIALOG}
  .time-picker h2 { margin: 0 0 20px; font-size: 12px; font-weight: 500; opacity: .8 }
  .time-picker input { all: unset; box-sizing: border-box; width: 100%; height: 80px; padding: 0 16px;
    border-radius: 12px; font-size: 40px; font-variant-numeric: tabular-nums;
    background: light-dark(#0000000f, #ffffff14) }
  .time-picker input:focus { box-shadow: inset 0 0 0 2px var(--color) }
  .time-picker input::-webkit-datetime-edit-fields-wrapper { display: flex; justify-content: center }
  .time-picker input::-webkit-calendar-picker-indicator { width: 24px; height: 24px; margin: 0 }
`;

/** Stands in for Android's clock, with the browser's own field for a time. */
export const drawTimePicker = (
  { date, color, testID }: Parameters<OpenTimePicker>[0],
  backKey: BackButton,
): ReturnType<OpenTimePicker> => {
  const dialog = element('dialog', 'android-dialog time-picker');
  dialog.setAttribute('aria-label', 'Select time');
  dialog.style.setProperty('--color', color);
  const input = element('input', '');
  input.type = 'time';
  input.required = true;
  input.value = timeOf(date);
  if (testID) input.dataset.testid = testID;
  const buttons = element('div', '');
  const cancel = element('button', '', 'Cancel');
  const confirm = element('button', '', 'OK');
  buttons.append(cancel, confirm);
  dialog.append(element('style', '', STYLE), element('h2', '', 'Select time'), input, buttons);
  document.body.append(dialog);
  return new Promise((resolve) => {
    // Closes without a value, so the answer is undefined, as with Cancel.
    const stopListening = backKey.add(() => {
      dialog.close();
      return true;
    });
    // The text travels as the dialog's `returnValue`: "07:05" becomes 7 and 5 in `dateAt`, while
    // an emptied field has no minutes and gives undefined.
    const choose = () => dialog.close(input.value);
    confirm.addEventListener('click', choose);
    input.addEventListener('keydown', ({ key }) => key === 'Enter' && choose());
    cancel.addEventListener('click', () => dialog.close());
    // Removing is needed, not just closing: `all: unset` also overrides the browser's rule that
    // hides a closed dialog.
    dialog.addEventListener('close', () => {
      stopListening();
      dialog.remove();
      resolve(dateAt(dialog.returnValue));
    });
    dialog.showModal();
  });
};
