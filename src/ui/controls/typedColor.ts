const HEX = /^([\da-f]{3}|[\da-f]{6})$/i;

/** The colour that was typed without its "#", in six digits. What is no colour counts as white. */
export function typedColor(text: string): string | undefined {
  if (text === '') return undefined;
  if (!HEX.test(text)) return '#FFFFFF';
  return `#${text.length === 3 ? text.replace(/./g, '$&$&') : text}`;
}
