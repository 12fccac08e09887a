import type { TranslatedText } from '@/core/translation/TranslatedText';
import type { IconKind, MarkdownImageMap } from '@/design-system';

/** A page of the user manual, in the language of the app. */
export interface HelpEntry {
  title: TranslatedText;
  subtitle: TranslatedText;
  icon: IconKind;
  /** Markdown. */
  helpText: TranslatedText;
  testID: string;
  /** The pictures that the text names as "local://img1" and so on. */
  images?: MarkdownImageMap;
}

export interface HelpSection {
  title: TranslatedText;
  data: readonly HelpEntry[];
}
