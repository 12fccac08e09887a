/** How Android draws its dialogs. Their buttons stand in a `div`, in `--color`. */
export const ANDROID_DIALOG = `
  .android-dialog { all: unset; position: fixed; inset: 0; margin: auto; width: 312px; height: fit-content;
    box-sizing: border-box; padding: 24px; border-radius: 28px; font: 14px/1.4 Inter, system-ui, sans-serif;
    color: light-dark(#1d1b20, #e6e0e9); background: light-dark(#f4f1f4, #2b2930);
    box-shadow: 0 4px 8px 3px #0002, 0 1px 3px #0004 }
  .android-dialog::backdrop { background: #0005 }
  .android-dialog div { margin-top: 24px; display: flex; flex-wrap: wrap; justify-content: flex-end; gap: 8px }
  .android-dialog button { all: unset; padding: 10px 12px; border-radius: 20px; cursor: pointer; font-weight: 500;
    color: var(--color) }
  .android-dialog button:active, .android-dialog button:focus-visible { background: #8883 }
`;
