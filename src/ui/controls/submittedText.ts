/** The typed text, or the bound that its leading number exceeds. A text without a number stands for nothing. */
export function submittedText(text: string, min = -Infinity, max = Infinity): string | undefined {
  const typed = Number.parseInt(text, 10);
  if (Number.isNaN(typed)) return undefined;
  if (typed < min) return String(min);
  return typed > max ? String(max) : text;
}
