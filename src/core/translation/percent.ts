import { tk } from '@/i18n/tk';
import type { Translate, TranslatedText } from './TranslatedText';

/** A share of 1 as the language of `t` writes it: "50%", "50 %" or "%50". */
export function percentText(share: number, t: Translate): TranslatedText {
  return t(tk.common.percent, { value: Math.round(share * 100) });
}

/** What stands before and after the number, for texts that follow a value where no catalogue is at hand. */
export function aroundPercent(t: Translate): readonly [before: string, after: string] {
  const [before = '', after = ''] = t(tk.common.percent, { value: '0' }).split('0');
  return [before, after];
}
