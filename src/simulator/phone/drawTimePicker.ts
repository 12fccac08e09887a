import type { BackButton } from '@/platform/backButton';
import type { OpenTimePicker } from '@/platform/timePicker';
import { element } from './element';
import { dateAt, timeOf } from './timeInput';

const STYLE = `
  .time-picker { all: unset; position: fixed; inset: 0; margin: auto; width: 312px; height: fit-content;
    box-sizing: border-box; padding: 24px; border-radius: 28px; font: 14px/1.4 Inter, system-ui, sans-serif;
    color: light-dark(#1d1b20, #e6e0e9); background: light-dark(#f4f1f4, #2b2930);
    box-shadow: 0 4px 8px 3px #0002, 0 1px 3px #0004 }
  .time-picker::backdrop { background: #0005 }
  .time-picker h2 { margin: 0 0 20px; font-size: 12px; font-weight: 500; opacity: .8 }
  .time-picker input { all: unset; box-sizing: border-box; width: 100%; height: 80px; padding: 0 16px;
    border-radius: 12px; font-size: 40px; font-variant-numeric: tabular-nums;
    background: light-dark(#0000000f, #ffffff14) }
  .time-picker input:focus { box-shadow: inset 0 0 0 2px var(--color) }
  .time-picker input::-webkit-datetime-edit-fields-wrapper { display: flex; justify-content: center }
  .time-picker input::-webkit-calendar-picker-indicator { width: 24px; height: 24px; margin: 0 }
  .time-picker div { margin-top: 24px; display: flex; justify-content: flex-end; gap: 8px }
  .time-picker button { all: unset; padding: 10px 12px; border-radius: 20px; cursor: pointer; font-weight: 500;
    color: var(--color) }
  .time-picker button:active, .time-picker button:focus-visible { background: #8883 }
`;

/** Stands in for Android's clock, with the browser's own field for a time. */
export const drawTimePicker = (
  { date, color, testID }: Parameters<OpenTimePicker>[0],
  backKey: BackButton,
): ReturnType<OpenTimePicker> => {
  const dialog = element('dialog', 'time-picker');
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
    const stopListening = backKey.add(() => {
      dialog.close();
      return true;
    });
    const choose = () => dialog.close(input.value);
    confirm.addEventListener('click', choose);
    input.addEventListener('keydown', ({ key }) => key === 'Enter' && choose());
    cancel.addEventListener('click', () => dialog.close());
    dialog.addEventListener('close', () => {
      stopListening();
      dialog.remove();
      resolve(dateAt(dialog.returnValue));
    });
    dialog.showModal();
  });
};
